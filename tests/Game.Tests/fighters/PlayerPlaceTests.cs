namespace EmberWilds.Tests;

public sealed class PlayerPlaceTests : FighterGame
{
    private static string Saved => SaveUtil.getLocalNow("Player_difficult_map_area_id");

    [Fact]
    public void A_new_game_begins_at_the_first_area_with_full_health()
    {
        Assert.Equal("1|1|area0|0|1|1|1|1|0|0|0|0|0|0", Saved);
        Assert.StartsWith("NULL|0|", SaveUtil.getLocalNow("Player_Name_CreateTime"));
        Assert.Equal(
            ("0", Guide.Scene, 100),
            (SaveUtil.getLocalNow("Player_cur_exp"), Registry.isGuide, Player.curFood)
        );
    }

    [Fact]
    public void A_save_with_damaged_or_impossible_fields_costs_only_those()
    {
        SaveUtil.saveLocalNow("Player_difficult_map_area_id", "2|7|area1003|x|99|2|40|0");
        SaveUtil.saveLocalNow("Player_Hp_Food_Water", "0|150|30");
        Player.readLocalData();
        Assert.Equivalent(
            new
            {
                curDifficult = Difficulty.Hard,
                cur_map_id = 7,
                cur_area_id = Player_in_area_id.area1003,
                cur_area_save_point_id = 0,
            },
            Player
        );
        Assert.Equivalent(
            new
            {
                cur_chapter_process_id = 19,
                cur_difficult_process_id = 2,
                cur_deep_hole_1000_process_id = 40,
                cur_deep_hole_1000_process_id_2 = 1,
            },
            Player
        );
        Assert.Equal((Player.maxHp, 100, 30), (Player.curHNew, Player.curFood, Player.curWater));
    }

    [Fact]
    public void A_name_stays_whole_whatever_it_holds()
    {
        Player.playerName = "a|1*b,c";
        SaveUtil.reportNameSuccSave();
        SaveUtil.saveName();
        Player.readLocalData();
        Assert.Equal("a｜1*b,c", Player.playerName);
        Assert.StartsWith("a｜1*b,c|1|", SaveUtil.getLocalNow("Player_Name_CreateTime"));
    }

    [Fact]
    public void Chapters_are_finished_one_by_one_and_the_last_opens_a_difficulty()
    {
        Player.cur_chapter_process_id = 3;
        Player.setChapterProcessId(5);
        Assert.Equal(4, Player.getChapterProcessId());
        Player.setChapterProcessId(4);
        Assert.Equal(4, Player.getChapterProcessId(Difficulty.Normal));

        Player.cur_chapter_process_id = 16;
        Player.setChapterProcessId(17);
        Player.setChapterProcessId(18);
        Assert.Equal(2, Player.cur_difficult_process_id);
        Assert.Equal(
            [17, 1, 0],
            new[] { Difficulty.Normal, Difficulty.Hard, Difficulty.Nightmare }.Select(Player.getChapterProcessId)
        );
        Assert.StartsWith("1|1|area0|0|1|2|", Saved);

        // The first difficulty again: nothing moves
        Player.setChapterProcessId(18);
        Assert.Equal(1, Player.cur_chapter_process_id);
        Player.curDifficult = Player.cur_difficult_process_id = Difficulty.Ruin;
        Player.cur_chapter_process_id = 21;
        Assert.False(ChapterProgress.Of(Player).HasPassed(Difficulty.Ruin, chapter: 21));
        Player.setChapterProcessId(22);
        Assert.Equal((15, 21), (Player.cur_difficult_process_id, Player.cur_chapter_process_id));
        Assert.True(ChapterProgress.Of(Player).HasPassed(Difficulty.Ruin, chapter: 21));
    }

    [Fact]
    public void The_deep_hole_ends()
    {
        Player.cur_deep_hole_1000_process_id_2 = 500;
        Player.setCurDeepHole1000ProcessId2(1);
        Player.setCurDeepHole1000ProcessId2(1);
        Assert.Equal(501, Player.getCurDeepHole1000ProcessId2());
    }

    [Fact]
    public void Every_kind_of_map_finds_its_area()
    {
        Player.cur_area_id = Player_in_area_id.area2;
        // Kinds of AreaKind
        foreach (int type in new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12, 13, 5001, 5002, 5003 })
        {
            Player.cur_map_id = type == AreaKind.SpecialQuest ? MapId.FireworksStore : MapId.MinePit;
            Registry.cur_area_set_base = null;
            Player.updateCurAreaBaseSet(type);
            Assert.True(Registry.cur_area_set_base != null, $"kind {type}");
        }
        Player.updateCurAreaBaseSet(77); // there is no such kind
        Assert.NotNull(Registry.cur_area_set_base);
    }
}
