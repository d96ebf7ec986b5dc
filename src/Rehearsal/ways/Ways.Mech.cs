/*
 * Leads to the windows for raising and making mech parts and wings, and to the mech battles.
 * MechPart and Wing choose a key and a route and leave the rest to Raising, whose setup gives
 * materials and gear by StockForMech and GiveMechGear. Making needs the materials alone. The
 * battle pages depend on the account and, for "open", on the day when the window was first looked
 * at.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// The index in LastMechRecipe counts from 0, so it is the 25th recipe. The scrolling and the
    /// tap after it use the same constant and so agree on the target.
    /// </summary>
    private const string RaisedPart = "jijia1_2_6",
        RaisedWing = "wing_1_6",
        LastMechRecipe = "UI_JiJiaMakeItem[24]";

    private static Way[] MechWindows =>
        [
            MechPart("mech_level_up", "empty", level: 7),
            MechPart("mech_level_up", "fed", level: 7, "ji_jia_level_up_one_key_btn"),
            MechPart("mech_level_up", "capped", level: 20),
            MechPart("mech_materials", page: "", level: 7, "ji_jia_level_up_rarity_arr[0]"), // a slot for a material
            MechPart("mech_break", "offer", level: 60, "ji_jia_level_up_btn"),
            MechPart("mech_break", "done", level: 20, "ji_jia_level_up_btn", "break_btn") with
            {
                ClosingIsntTried = true,
            },
            Wing("wing_level_up", "empty", level: 7),
            Wing("wing_level_up", "fed", level: 7, "wing_level_up_one_key_btn"),
            Wing("wing_break", "offer", level: 40, "wing_level_up_btn"),
            Making("mech_making", "purple", BagKey, MechKey, "jijia_maker_open_btn"),
            Making(
                "mech_making",
                "red",
                BagKey,
                MechKey,
                "jijia_maker_open_btn",
                new(ScrollToLastRecipe),
                LastMechRecipe
            ),
            Making("wing_making", "purple", [.. ToWings, "wing_maker_open_btn"]),
            Making("wing_making", "red", [.. ToWings, "wing_maker_open_btn", "UI_WingMakeItem[11]"]),
            MechBattleAt("normal"),
            MechBattleAt("shut", "tabNormal[0]", "chapter_btn[2]"),
            MechBattleAt("open") with
            {
                Account = Account.Mid,
                Needs = HavingAtLevel(50, OpenMechBattles),
            },
        ];

    /// <summary>
    /// A recipe far down the list has to be scrolled to before it can be tapped. The short run at
    /// the end lets the game take in the turn of the wheel before the next step.
    /// </summary>
    private static void ScrollToLastRecipe(Session session)
    {
        session.ScrollTo(LastMechRecipe);
        session.World.Input.Turn(wheel: -1);
        session.Run(Session.GlanceSeconds);
    }

    /// <summary>The gear gets the breakthroughs that its level needs.</summary>
    public static CollectObj GiveMechGear([ItemKey] string key, int level = 0)
    {
        var gear = new CollectObj(key, 1);
        var row = CollectObj.RecordOfMechLevel(level);
        // The experience is that of the level's beginning, not one point short of the next level
        // as with kits. BeginOf also asks whether the gear is red, so the same level can mean
        // another amount. The step counts the caps below the level: with caps of 20 and 40, level
        // 20 would give 0 and level 60 would give 2.
        int exp = Feed.BeginOf(row, gear.Record.rarity == Rarity.Red),
            step = Consts.MechLevelCaps.Count(cap => cap < level);
        // Wings and mech parts keep experience and step in members of their own. Whatever isn't a
        // wing is treated as a mech part, so the key has to belong to one of the two.
        if (gear.Record.type == ItemKind.Wing)
        {
            gear.GainWingExperience(exp, row);
            gear.wing_step = step;
        }
        else
        {
            gear.GainMechPartExperience(exp, row);
            gear.MechPartStep = step;
        }
        Registry.Player.Bag.addItem(gear);
        return gear;
    }

    /// <summary>
    /// Fills the empty slots and leaves worn parts alone. Slots count from 0 and keys from 1, so
    /// slot 0 gets a key that begins with jijia1_1. GiveMechGear adds each part to the bag of
    /// Registry.Player first, so the argument should be that same player.
    /// </summary>
    public static void WearMech(PlayerObj player)
    {
        for (int part = 0; part < player.Mech.Parts.Length; part++)
            if (player.Mech.Parts[part] == null)
                player.Mech.changeOneJiJia(GiveMechGear($"jijia1_{part + 1}_{Rarity.Purple}"));
    }

    /// <summary>
    /// Gives 40 of each material for feeding, breaking and crafting, so one stock serves the
    /// raising and the making windows.
    /// </summary>
    private static void StockForMech(PlayerObj player)
    {
        string[] keys =
        [
            ItemKey.RoughMechFood,
            ItemKey.FineMechFood,
            ItemKey.MechBreak,
            ItemKey.LowMechCraft,
            ItemKey.WingFood,
            ItemKey.WingBreak,
            ItemKey.WingCraft,
        ];
        foreach (string key in keys)
            player.Bag.addItem(new CollectObj(key, 40));
    }

    /// <summary>
    /// The steps tap the bag's first entry and then a button for mech parts, so a mech part has to
    /// be shown first in the bag.
    /// </summary>
    private static Way MechPart(string layout, string page, int level, params Step[] steps) =>
        Raising(
            layout,
            page,
            RaisedPart,
            level,
            [BagKey, "UI_BagItem[0]", "itemInfoJiJiaLevelUpBtn", .. steps]
        );

    private static Way Wing(string layout, string page, int level, params Step[] steps) =>
        Raising(
            layout,
            page,
            RaisedWing,
            level,
            [.. ToWings, "UI_EqWingItem[0]/slot", "itemInfoWingEnhanceBtn", .. steps]
        );

    private static Way Raising(string layout, string page, [ItemKey] string key, int level, Step[] steps)
    {
        return new(layout, steps)
        {
            Page = page,
            Account = Account.Late,
            Needs = Having(Give),
        };

        void Give(PlayerObj player)
        {
            StockForMech(player);
            // The first piece stays at level 0, so a plain one of the same key is there beside the
            // raised one. A raised wing goes on into slot 0, because Wing's steps look for it
            // among the worn wings and not in the bag.
            GiveMechGear(key);
            var raised = GiveMechGear(key, level);
            if (raised.Record.type == ItemKind.Wing)
                player.Wings.changeOne(slot: 0, raised);
        }
    }

    private static Way Making(string layout, string page, params Step[] steps) =>
        new(layout, steps)
        {
            Page = page,
            Account = Account.Late,
            Needs = Having(StockForMech),
        };

    /// <summary>
    /// Without further steps the way ends in the window as it opens. The "open" page replaces the
    /// account and adds a setup at level 50.
    /// </summary>
    private static Way MechBattleAt(string page, params Step[] steps) =>
        new("mech_battle", [ToWorldMap, "mapJiJiaBattleBtn", .. steps])
        {
            Page = page,
            Account = Account.Late,
        };

    /// <summary>Opens all chapters. The last one opens a month after the first look at the window.</summary>
    private static void OpenMechBattles(PlayerObj player)
    {
        // Date drops the time of day, so a last server time of 15:00 on the 31st gives midnight on
        // the 1st of the same month.
        Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(Registry.LastServerTime.Date.AddDays(-30));
        SaveUtil.SaveMechBattleFirstOpenedOn();
    }
}
