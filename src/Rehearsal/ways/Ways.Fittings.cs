/*
 * Lists the routes to the windows for worn gear and for stones, and prepares the items they show.
 * Some preparation runs before the route through Needs, as in GearAtStep, Rebuilding and
 * StarredStone. The routes to gear sets do theirs as a first step instead, through Step.Call. Wear
 * does the work for both the player's and the follower's sets.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string PinkStone = "stone12_0_8";

    /// <summary>
    /// Opens the piece in the first slot. GearAtStep sets the break level of clothes to match it,
    /// so the two must change together.
    /// </summary>
    private static Step[] ToWornClothes => [BagKey, "PLAYER_EQ_ARR[0]"];

    private static Way[] GearWindows =>
        [
            GearAtStep("gear_break", "advance", level: 1, experience: 10, "itemInfoBreakBtn"),
            GearAtStep("gear_break", "break", level: 2, experience: 80, "itemInfoBreakBtn"),
            GearAtStep("gear_break", "top", BreakLadder.LastLevel, experience: 0, "itemInfoBreakBtn"),
            GearAtStep("break_traits", "gear", level: 4, experience: 30, "stepKey"),
            Rebuilding("offer", "ak1_40_7"),
            Rebuilding("early", "hat_80_7"),
            Rebuilding("done", "ak1_40_7", "eq_make_now_btn") with
            {
                ClosingIsntTried = true,
            },
            new("gear_set", [Step.Call(() => WearSet(pieces: 3)), .. ToWornClothes, "setKey"])
            {
                Account = Account.Late,
            },
            new(
                "gear_set",
                Step.Call(() => DressFollower(GearSetKind.BladeAndShield)),
                "followerFaceMain",
                "follower_info_equip_arr[0]",
                "setKey"
            )
            {
                Page = "follower",
                Account = Account.Late,
            },
            new("gear_set", Step.Call(() => ItemSlot.Preview(Sample("hat_40_7"), PreviewKind.Pack)), "setKey")
            {
                Page = "offered",
                Account = Account.Mid,
                OnlyForItsAccount = true,
            },
        ];

    /// <summary>
    /// "stone_traits" replaces the steps that StarredStone built and reaches its stone through the
    /// socket of a worn piece. It still keeps the account and Needs, so the starred stone is put
    /// into the bag as well.
    /// </summary>
    private static Way[] StoneCentre =>
        [
            .. Draws("stone_draw", System_Name_All.stone_gacha, ItemKey.StoneTicket),
            StarredStone("stone_stars", page: "", stars: 3, "itemInfoStoneBreakBtn"),
            StarredStone("stone_stars", "top", StarSheet.Most, "itemInfoStoneBreakBtn"),
            StarredStone("stone_traits", page: "", stars: 2, "stoneEpicBtn") with
            {
                Steps = [.. ToWornClothes, "itemCard/stones[0]/frame", "UI_StoneItem[0]", "stoneEpicBtn"],
            },
        ];

    /// <summary>
    /// Slots count from 0, so with 3 pieces slots 0, 1 and 2 get Combo and the rest get LandMine.
    /// With 0 pieces no slot gets Combo.
    /// </summary>
    public static void WearSet(int pieces) =>
        Wear(Registry.Player.UsualGear, slot => slot < pieces ? GearSetKind.Combo : GearSetKind.LandMine);

    /// <param name="set">A <see cref="GearSetKind"/>.</param>
    public static void DressFollower(int set) => Wear(Registry.Follower!.Gear, _ => set);

    /// <summary>
    /// Turns the pieces already worn into members of sets, with setOf choosing the set for each
    /// slot number. Each slot must hold a piece, since an empty one isn't skipped and would throw.
    /// </summary>
    private static void Wear(EquipSlots slots, Func<int, int> setOf)
    {
        foreach (var (slot, piece) in slots.Slots.Select(worn => worn!.Item).Index())
        {
            (piece.Record.rarity, piece.GearSet) = (Rarity.Red, setOf(slot));
            // The key is made from the number assigned just above, so this line has to come
            // second. Number and record must name the same set.
            piece.GearSetRecord = GdeRootUtil.Needed<GDEEqGroupRootData>($"eq_group_{piece.GearSet}");
        }
        // Called once after the loop, when all pieces have their new sets.
        slots.updateCurEqGroup();
    }

    private static Way GearAtStep(string layout, string page, int level, int experience, Step key)
    {
        return new(layout, [.. ToWornClothes, key])
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(Give),
        };

        void Give(PlayerObj player)
        {
            // The level and experience are replaced as a pair and then saved, so nothing remains
            // of the progress the account had.
            player.GearBreaks.eqBreakArr[EqBreakListObj.OfClothes] = new(level, experience);
            SaveUtil.saveEqBreakAbout();
            HoldExactly(count: 34, ItemKey.GearAdvance, ItemKey.GearBreak);
        }
    }

    /// <summary>
    /// The steps open the first item in the bag, so the gear given here must lie in front.
    /// </summary>
    private static Way Rebuilding(string page, [ItemKey] string gear, params Step[] steps) =>
        new("gear_rebuild", [BagKey, "UI_BagItem[0]", "itemInfoEqMakeBtn", .. steps])
        {
            Page = page,
            Account = Account.Late,
            Needs = Having(_ => HoldExactly(count: 1, gear)),
        };

    private static Way StarredStone(string layout, string page, int stars, Step last)
    {
        return new(layout, BagKey, "UI_BagItem[0]", last)
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(Give),
        };

        void Give(PlayerObj player)
        {
            // The order counts: a new item goes in front of the others, so the stone given last is
            // Items[0]. It gets the stars, and UI_BagItem[0] opens it.
            HoldExactly(count: 2, "stone3_0_7");
            HoldExactly(count: 1, PinkStone);
            player.Bag.Items[0].StarsOfAccessory = stars;
        }
    }
}
