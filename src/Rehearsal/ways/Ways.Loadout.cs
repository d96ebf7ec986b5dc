/*
 * Leads to the pet windows and to the windows for raising body tools. Both Pets and Tool have a
 * setup that inserts items at the front of the bag and then saves the list, and their steps open
 * the first entry. For tools the order of the gifts matters, because GiveTool pushes earlier ones
 * back.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string RaisedTool = "bodyTool1_0_6";

    private static Step[] ToPets => ["btnBarOpen", "UI_PET_BTN"];

    /// <summary>
    /// The first way has no setup and shows the pets that the account comes with; the others add
    /// seven pets first.
    /// </summary>
    private static Way[] PetLoadout =>
        [
            new("pets", ToPets) { Account = Account.Camp },
            Pets("pets", "spare", "UI_PetItem[0]"),
            Pets("pet_slots", page: "", "UI_PetItem[0]", "itemInfoUsePet"),
        ];

    private static Way[] ToolWindows =>
        [
            Tool("tool_level_up", "empty", level: 9),
            Tool("tool_level_up", "fed", level: 1, "bodyTool_level_up_one_key_btn"),
            Tool("tool_level_up", "capped", level: 15, "bodyTool_level_up_one_key_btn"),
            Tool("tool_level_up", "top", level: 60),
            Tool("tool_list", page: "", level: 9, "bodyTool_level_up_rarity_arr[0]"), // a slot for a material
            Tool("tool_break", "offer", level: 15, ToToolBreak),
            Tool("tool_break", "done", level: 15, [.. ToToolBreak, "bodyTool_break_btn"]) with
            {
                ClosingIsntTried = true,
            },
        ];

    /// <summary>
    /// The "capped" page stops after the first of these taps. The second leads on to the break
    /// window, where "offer" ends and "done" taps once more.
    /// </summary>
    private static Step[] ToToolBreak => ["bodyTool_level_up_one_key_btn", "bodyTool_level_up_btn"];

    /// <summary>Above level 1, the tool has nearly all experience of its level.</summary>
    public static CollectObj GiveTool([ItemKey] string key, int level = 1)
    {
        var tool = Sample(key);
        if (level > 1)
        {
            var row = GdeRootUtil.Needed<GDEBodyToolRootData>($"{tool.Record.link_key}_{level}");
            tool.GainToolExperience(row.next_exp - 1, row);
            // A cap equal to the level isn't counted: if 15 is a cap, a tool of level 15 still has
            // that breakthrough ahead, and one of level 16 has it behind.
            tool.body_tool_step = Consts.BodyToolLevelCaps.Count(cap => cap < level);
        }
        // Unlike GiveKit, this goes past addItem to fix the place. The list isn't saved here, so a
        // caller that needs it saved does so after its last gift.
        Registry.Player.Bag.Items.Insert(0, tool);
        return tool;
    }

    private static Way Pets(string layout, string page, params Step[] steps)
    {
        return new(layout, [.. ToPets, .. steps])
        {
            Page = page,
            Account = Account.Camp,
            Needs = Having(Give),
        };

        static void Give(PlayerObj player)
        {
            string[] keys =
            [
                "pet7_0_6",
                "pet15_0_8",
                "pet5_0_4",
                "pet9_0_3",
                "pet17_0_7",
                "pet11_0_2",
                "pet8_0_5",
            ];
            // InsertRange keeps the order of the keys, so pet7_0_6 comes to index 0 and the pets
            // already in the bag follow after the seventh.
            player.Bag.Items.InsertRange(0, keys.Select(Sample));
            SaveUtil.SavePlayerItemList();
        }
    }

    private static Way Tool(string layout, string page, int level, params Step[] steps)
    {
        return new(layout, [BagKey, "UI_BagItem[0]", "itemInfoLevelUpBodyToolBtn", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            OnlyForItsAccount = true,
            Needs = Having(Give),
        };

        void Give(PlayerObj player)
        {
            player.Bag.addItem(new CollectObj(ItemKey.BodyToolFood, 7));
            foreach (string key in (string[])["bodyTool2_0_4", "bodyTool3_0_4", "bodyTool4_0_5", RaisedTool])
                GiveTool(key);
            // Has to be the last gift. The raised tool then stands at index 0, where the steps
            // tap, the one of level 1 with the same key at 1, and bodyTool4_0_5 at 2.
            GiveTool(RaisedTool, level);
            SaveUtil.SavePlayerItemList();
        }
    }
}
