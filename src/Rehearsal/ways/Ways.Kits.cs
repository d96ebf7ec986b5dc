/*
 * Leads to the windows for raising kits and for drawing cores. Kit's setup fills the bag and
 * leaves a kit of the wanted level at its front, where the steps open it; the pages differ in that
 * level and in the buttons tapped afterwards. CoreDraw's setup gives tickets, and its steps go on
 * from the window with the cores.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string RaisedKit = "kit1_0_6";

    private static Way[] KitWindows =>
        [
            Kit("kit_level_up", "empty", level: 9),
            Kit("kit_level_up", "fed", level: 1, "kit_level_up_one_key_btn"),
            Kit("kit_level_up", "capped", level: 30, "kit_level_up_one_key_btn"),
            Kit("kit_level_up", "top", level: 100),
            Kit("kit_list", page: "", level: 9, "kit_level_up_rarity_arr[0]"), // a slot for a material
            Kit("kit_break", "offer", level: 30, "kit_level_up_one_key_btn", "kit_level_up_btn"),
            Kit(
                "kit_break",
                "done",
                level: 30,
                "kit_level_up_one_key_btn",
                "kit_level_up_btn",
                "kit_break_btn"
            ) with
            {
                ClosingIsntTried = true,
            },
        ];

    /// <summary>
    /// The "waiting" page is reached by a draw: one card is drawn, the cards get time to fall, and
    /// the result is closed to come back to the window.
    /// </summary>
    private static Way[] CoreDraws =>
        [
            CoreDraw("free"),
            CoreDraw("waiting", "Core_gacha_one_btn", CardsFall, "Core_result_over_btn") with
            {
                ClosingIsntTried = true,
            },
            CoreDraw("ten", "Core_gacha_ten_btn", CardsFall) with
            {
                ClosingIsntTried = true,
            },
        ];

    private static Step CardsFall => new(session => session.Run(seconds: 1.5f));

    /// <summary>Above level 1, the kit lacks one point of experience for the next level.</summary>
    public static CollectObj GiveKit([ItemKey] string key, int level = 1)
    {
        var kit = new CollectObj(key, 1);
        if (level > 1)
        {
            // The row's name is the kit's link_key, an underscore and the level. Level 1 needs no
            // row, as the kit stays as its constructor made it.
            var row = GdeRootUtil.Needed<GDEBodyToolRootData>($"{kit.Record.link_key}_{level}");
            kit.GainKitExperience(row.next_exp - 1, row);
            // Only caps below the level count as broken through. If the caps were 30 and 60, level
            // 30 would give step 0, level 31 step 1 and level 100 step 2.
            kit.kit_step = Consts.KitLevelCaps.Count(cap => cap < level);
        }
        Registry.Player.Bag.addItem(kit);
        return kit;
    }

    private static Way Kit(string layout, string page, int level, params Step[] steps)
    {
        return new(layout, [BagKey, "UI_BagItem[0]", "itemInfoLevelUpKitBtn", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Needs = HavingAtLevel(Consts.KitsOpenAt, Give),
        };

        // Inside Kit, this local function hides the class's Give that makes a step, so
        // HavingAtLevel receives this one.
        void Give(PlayerObj player)
        {
            foreach (
                string key in (string[])["kit2_0_3", "kit3_0_4", "kit2_0_5", "kit3_0_7", RaisedKit, RaisedKit]
            )
                GiveKit(key);
            player.Bag.addItem(new CollectObj(ItemKey.KitFood, 7));
            var raised = GiveKit(RaisedKit, level);
            // GiveKit adds the kit by addItem, which doesn't promise a place. Moving it to index 0
            // makes UI_BagItem[0] the raised kit and not one of the two others with the same key.
            player.Bag.Items.Remove(raised);
            player.Bag.Items.Insert(0, raised);
        }
    }

    private static Way CoreDraw(string page, params Step[] steps) =>
        new("core_draw", [.. ToCores, "coreGachaBtn", .. steps])
        {
            Page = page,
            Account = Account.Late,
            Needs = Having(player => player.Bag.addItem(new CollectObj(ItemKey.CoreTicket, 34))),
        };
}
