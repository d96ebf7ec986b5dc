/*
 * Builds the ways that lead to the screens for drawing, merging, raising and dressing pets. Draws,
 * Synthesis, Growing and Looks hold what ways of one kind share, and the list adds the page, the
 * last taps and the exceptions through "with". Bag contents come from HoldExactly in the
 * preparation, while Growing edits the pets in its first step. The lambdas run when a way is
 * prepared or walked, not when the list is read.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] PetCentre =>
        [
            .. Draws("pet_draw", System_Name_All.pet_gacha, ItemKey.PetTicket),
            Synthesis("empty"),
            Synthesis("filled", "Pet_level_up_one_key_btn"),
            Synthesis("hatched", "Pet_level_up_one_key_btn", "Pet_level_up_btn") with
            {
                ClosingIsntTried = true,
            },
            Growing("pet_level", page: "", _ => { }, "itemInfoPetLevelUpBtn"),
            Growing(
                "pet_level",
                "top",
                pets => pets.SlotLevels[0] = PetRules.LastLevel,
                "itemInfoPetLevelUpBtn"
            ),
            Growing("pet_stars", page: "", pets => pets.InSlots[0]!.PetStars = 1, "itemInfoPetStarUpBtn"),
            Growing(
                "pet_stars",
                "top",
                pets => pets.InSlots[0]!.PetStars = StarSheet.Most,
                "itemInfoPetStarUpBtn"
            ),
            Growing("pet_break", "advance", PetWithin(level: 3), "itemInfoPetBreakBtn"),
            Growing("pet_break", "break", PetAtEndOf(level: 8), "itemInfoPetBreakBtn"),
            Growing(
                "pet_break",
                "top",
                PetWithin(BreakRecord.LastLevel, experience: 0),
                "itemInfoPetBreakBtn"
            ),
            // a breakthrough needs pets whose rarity depends on the level
            Growing("pet_picker", page: "", PetAtEndOf(level: 8), "itemInfoPetBreakBtn", "frames[0]"),
            Growing("pet_picker", "empty", PetAtEndOf(level: 1), "itemInfoPetBreakBtn", "frames[0]"),
            Growing("break_traits", "pet", PetWithin(level: 3), "stepKey"),
            Looks("empty", form: PetForm.Tavro) with
            {
                // The pet's form "Tavro" can be had only in the season of the guests
                Needs = setup => setup with { Date = ClacUtil.strToTime(Consts.GuestsComeOn) },
            },
            Looks("chosen", PetForm.Snowman, "pet_change_start_add", "petInfoBtn"),
        ];

    /// <summary>The last named item comes first in the bag.</summary>
    public static void HoldExactly(int count, [ItemKey] params string[] keys)
    {
        // Entries that aren't stackable or have stones in their sockets stay in the bag, so the
        // count is exact only for plain stacks.
        var bag = Registry.Player.Bag;
        foreach (string key in keys)
        {
            bag.Items.RemoveAll(item => item.Key == key && item.IsStackable && item.StoneCountInSockets == 0);
            // Inserting at index 0 turns the order round: the keys "a", "b" end up as "b", "a".
            // Routes that tap a place in the bag depend on this.
            bag.Items.Insert(0, new CollectObj(key, count));
        }
        (bag.goldCount, bag.CoinsHeld) = (bag.getGoldCount(), bag.CountCoins());
        // The bag keeps the sums of gold and coins apart from its items. They are counted again
        // above because the items were changed directly, and the save comes last so that it
        // follows both changes.
        SaveUtil.SavePlayerItemList();
    }

    /// <summary>
    /// Replaces the breakthrough record of slot 0 as a whole, so an earlier level or experience
    /// doesn't show through. The 40 stands for a level under way, and the "top" page passes 0 at
    /// the last level.
    /// </summary>
    private static Action<PetListObj> PetWithin(int level, int experience = 40) =>
        pets => pets.SlotBreaks[0] = new(level, experience);

    /// <summary>Gives the pet all experience of a level, so that it needs a breakthrough.</summary>
    private static Action<PetListObj> PetAtEndOf(int level) =>
        pets => pets.SlotBreaks[0] = new(level, new PetBreakObj(level, exp: 0).maxExp);

    private static Way[] Draws(string layout, System_Name_All system, [ItemKey] string ticket)
    {
        var free = new Way(layout, Step.Talk(system))
        {
            Page = "free",
            Account = Account.Mid,
            Needs = Having(_ => HoldExactly(count: 14, ticket)),
        };
        // The second way is a copy with its own step list: the steps of the first, then the tap
        // and CardsFall. It keeps the account and the 14 tickets, so a change to the first way
        // reaches both.
        return
        [
            free,
            free with
            {
                Page = "ten",
                Steps = [.. free.Steps, "draw_ten_btn", CardsFall],
                ClosingIsntTried = true,
            },
        ];
    }

    /// <summary>
    /// The three pets lie in the bag as pet7, pet9, pet4, the reverse of the order of the keys. The
    /// steps given by the caller follow the talk, so "empty" stops right after it.
    /// </summary>
    private static Way Synthesis(string page, params Step[] steps) =>
        new("pet_merge", [Step.Talk(System_Name_All.pet_level_up), .. steps])
        {
            Page = page,
            Account = Account.Mid,
            OnlyForItsAccount = true,
            Needs = Having(_ => HoldExactly(count: 1, "pet4_0_5", "pet9_0_5", "pet7_0_5")),
        };

    private static Way Growing(string layout, string page, Action<PetListObj> change, params Step[] steps)
    {
        // The change is a step and not part of the preparation. It comes before ToPets, so the
        // pets already have their new state when the route goes on to them.
        return new(layout, [Step.Call(() => change(Registry.Player.Pets)), .. ToPets, .. steps])
        {
            // An empty page name marks the plain state of a layout, as in "pet_level" beside its
            // page "top".
            Page = page,
            Account = Account.Mid,
            OnlyForItsAccount = page == "empty",
            Needs = HavingAtLevel(ItemOffer.LevelOfPetStars, Give),
        };

        static void Give(PlayerObj player)
        {
            HoldExactly(count: 1, "pet4_0_6", "pet9_0_6", "pet7_0_6");
            // This second call puts the materials in front of the pets: PetBreak, PetAdvance,
            // PetFood, then pet7, pet9 and pet4.
            HoldExactly(count: 64, ItemKey.PetFood, ItemKey.PetAdvance, ItemKey.PetBreak);
        }
    }

    /// <summary>
    /// Opens the window by a direct call with the form, without ToPets. No preparation is set here,
    /// so a form that depends on the date has to add its own Needs.
    /// </summary>
    private static Way Looks(string page, int form, params Step[] steps) =>
        new("pet_looks", [Step.Call(() => Registry.Hud.PetCentre.openPetChange(form)), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };
}
