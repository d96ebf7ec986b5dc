/*
 * Leads to the rescue and survival modes, which lie on maps of their own. The setups of Rescue and
 * Survival write levels, records or won islands into Registry.Account and save them, and the steps
 * then travel and talk. Gear for the islands is kept apart from the usual gear: WearFinds puts
 * pieces on and calls FindThings for the rest, while the survival_bag way needs FindThings alone.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] OutOfTown =>
        [
            Rescue("first", level: 1, claimed: 0, bestSeconds: 0),
            Rescue("master", level: 43, claimed: 35, bestSeconds: 372),
            new("rescue_shop", Travel(MapId.Rescue), Step.Talk(System_Name_All.ying_jiu_shop))
            {
                Account = Account.Late,
                Needs = Having(_ => HoldExactly(count: 1100, ItemKey.ThanksPoints)),
            },
            Survival("early", day: 5, cleared: 1),
            Survival("late", day: 15, cleared: 8),
            Survival(
                "last",
                day: 19,
                cleared: 9,
                static player => WearFinds(player, gearLevel: 200, rarity: Rarity.Orange)
            ),
            new("survival_bag", Travel(MapId.SurvivalBase), BagKey)
            {
                Account = Account.Late,
                Needs = Having(FindThings),
            },
        ];

    private static Way Rescue(string page, int level, int claimed, int bestSeconds) =>
        new("rescue", Travel(MapId.Rescue), Step.Talk(System_Name_All.ying_jiu))
        {
            Page = page,
            Account = Account.Late,
            Needs = Having(_ =>
            {
                var account = Registry.Account;
                // The level and its row are stored together, so they have to be changed together.
                // Level 43 reads ying_jiu_level_43, and the experience is set halfway between the
                // row's two bounds, so the level is partly filled.
                var row = GdeRootUtil.Needed<GDEJiXianRootData>($"ying_jiu_level_{level}");
                (account.RescueLevel, account.RescueRecord) = (level, row);
                (account.RescueExperience, account.ClaimedRescueMilestone) = (
                    (row.exp + row.next_exp) / 2,
                    claimed
                );
                account.BestRescueSeconds = bestSeconds;
                SaveUtil.SaveRescue();
            }),
        };

    /// <param name="cleared">How many islands the player has won.</param>
    private static Way Survival(string page, int day, int cleared, Action<PlayerObj>? finds = null) =>
        new("survival", Travel(MapId.SurvivalBase), Step.Talk(System_Name_All.live_chapter))
        {
            Page = page,
            Account = Account.Late,
            Day = day,
            Needs = Having(player =>
            {
                // The season is begun before the islands are marked, so that beginning it can't
                // undo the marks.
                Registry.Account.BeginSurvivalSeasonIfDue();
                // Islands are won in order from index 0: cleared: 8 marks 0 to 7. The number
                // mustn't exceed the length of IslandsWon.
                for (int i = 0; i < cleared; i++)
                    Registry.Account.IslandsWon[i] = 1;
                SaveUtil.SaveSurvival();
                // Only the "last" page passes an action here; for "early" and "late" it is null
                // and nothing is given.
                finds?.Invoke(player);
            }),
        };

    /// <summary>Gives the player gear as he finds it on the islands.</summary>
    public static void WearFinds(PlayerObj player, int gearLevel, int rarity)
    {
        // Each piece is added to the survival bag by Find before it is put on.
        foreach (string weapon in (string[])["near1", "ak1", "usp1"])
            player.SurvivalWeapons.changeOneWeapon(Find(weapon));
        // With onlyIntoEmptySlot false, a piece also takes a slot that is already filled, so the
        // player ends up in these clothes whatever he wore.
        foreach (string cloth in (string[])["clothes", "pants", "hat", "shose", "armor"])
            player.SurvivalGear.changeOneEquip(Find(cloth), onlyIntoEmptySlot: false);
        FindThings(player);

        // Returns the very object that it passed to the bag, with a key made from the sort, the
        // level and the rarity that WearFinds was given.
        CollectObj Find(string sort)
        {
            var item = new CollectObj(GradedKey.OfLevel(sort, gearLevel, rarity), 1);
            player.SurvivalBag.addItem(item);
            return item;
        }
    }

    /// <summary>
    /// The graded keys follow the player's level at the time of the call, so the account has to
    /// have its level by then. Gear comes as single pieces, food, bullets and materials as stacks.
    /// The finds go into the bag and nothing is put on.
    /// </summary>
    private static void FindThings(PlayerObj player)
    {
        (string Key, int Count)[] finds =
        [
            (GradedKey.OfPlayersLevel("ak2", Rarity.Gold), 1),
            (GradedKey.OfPlayersLevel("near4", Rarity.Blue), 1),
            (GradedKey.OfPlayersLevel("clothes", Rarity.Blue), 1),
            (GradedKey.OfPlayersLevel("pants", Rarity.Purple), 1),
            (GradedKey.OfPlayersLevel("hat", Rarity.Green), 1),
            (ItemKey.Biscuit, 12),
            (ItemKey.MineralWater, 9),
            (ItemKey.Bandage, 14),
            (ItemKey.HandgunBullets, 160),
            (ItemKey.RifleBullets, 400),
            (ItemKey.Wood, 33),
            (ItemKey.Gravel, 12),
        ];
        foreach (var (key, count) in finds)
            player.SurvivalBag.addItem(new(key, count));
    }
}
