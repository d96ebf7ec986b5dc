namespace EmberWilds.Tests;

public sealed class PlayerPlaceTests : FighterGame
{
    /// <summary>
    /// The player's saved place and progress. Its fields, with | between them, are
    /// the difficulty, the map, the area and the save point on which he is,
    /// the chapter and the difficulty that he has reached,
    /// the floors that he has reached in the abyss and in its nightmare,
    /// and some spare fields.
    /// </summary>
    private static string Saved => SaveUtil.ReadRecord("Player_difficult_map_area_id");

    private static string SavedName => SaveUtil.ReadRecord("Player_Name_CreateTime");

    [Fact]
    public void A_new_game_begins_in_the_first_area()
    {
        Assert.Equal("1|1|area0|0|1|1|1|1|0|0|0|0|0|0", Saved);
        Assert.StartsWith("NULL|0|", SavedName);
        Assert.Equal(
            ("0", Guide.Scene, 100),
            (SaveUtil.ReadRecord("Player_cur_exp"), Registry.InControl, Player.curFood)
        );
    }

    [Theory]
    [InlineData(0, Difficulty.Normal)]
    [InlineData(99, Difficulty.Ruin)]
    public void An_impossible_difficulty_in_a_save_becomes_the_nearest_one(int saved, int played)
    {
        SaveUtil.WriteRecord("Player_difficult_map_area_id", $"{saved}|7|area1|0|5|{saved}|1|1");
        Player.readLocalData();
        Assert.Equal((played, played), (Player.getCurDifficult(), Player.getCurDifficultProcessId()));
    }

    [Fact]
    public void A_damaged_field_of_a_save_is_replaced_and_the_others_are_kept()
    {
        SaveUtil.WriteRecord("Player_difficult_map_area_id", "2|7|area1003|x|99|2|40|0");
        SaveUtil.WriteRecord("Player_Hp_Food_Water", "0|150|30");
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
                cur_chapter_process_id = Util.ChaptersOn(Difficulty.Hard),
                cur_difficult_process_id = Difficulty.Hard,
                cur_deep_hole_1000_process_id = 40,
                cur_deep_hole_1000_process_id_2 = 1,
            },
            Player
        );
        Assert.Equal((Player.maxHp, 100, 30), (Player.Health, Player.curFood, Player.curWater));
    }

    [Fact]
    public void A_vertical_bar_in_a_players_name_is_saved_as_a_similar_character()
    {
        Player.playerName = "a|1*b,c";
        SaveUtil.NoteServerKnowsName();
        SaveUtil.saveName();
        Player.readLocalData();
        Assert.Equal("a｜1*b,c", Player.playerName);
        Assert.StartsWith("a｜1*b,c|1|", SavedName);
    }

    [Fact]
    public void The_last_chapter_opens_the_next_difficulty()
    {
        Player.NextChapter = 3;
        Player.OpenNextChapter(upTo: 5);
        Assert.Equal(4, Player.getChapterProcessId());
        Player.OpenNextChapter(upTo: 4);
        Assert.Equal(4, Player.getChapterProcessId(Difficulty.Normal));

        int last = Util.ChaptersOn(Difficulty.Normal);
        Player.NextChapter = last - 1;
        Player.OpenNextChapter(upTo: last);
        Player.OpenNextChapter(upTo: last + 1);
        Assert.Equal(Difficulty.Hard, Player.HighestOpenDifficulty);
        // getChapterProcessId returns the last chapter for a finished difficulty, the next chapter for the highest open one, and 0 for a closed one
        Assert.Equal(
            [last, 1, 0],
            new[] { Difficulty.Normal, Difficulty.Hard, Difficulty.Nightmare }.Select(
                Player.getChapterProcessId
            )
        );
        Assert.StartsWith("1|1|area0|0|1|2|", Saved);

        Player.OpenNextChapter(upTo: last + 1);
        Assert.Equal(1, Player.NextChapter);
        Player.curDifficult = Player.HighestOpenDifficulty = Difficulty.Ruin;
        int end = Util.ChaptersOn(Difficulty.Ruin);
        Player.NextChapter = end;
        Assert.False(ChapterProgress.Of(Player).HasPassed(Difficulty.Ruin, end));
        Player.OpenNextChapter(upTo: end + 1);
        Assert.Equal((Difficulty.Ruin, end), (Player.HighestOpenDifficulty, Player.NextChapter));
        Assert.True(ChapterProgress.Of(Player).HasPassed(Difficulty.Ruin, end));
    }

    [Fact]
    public void The_nightmare_of_the_abyss_has_a_last_floor()
    {
        Player.NextNightmareAbyssFloor = Consts.EndOfAbyss - 1;
        Player.PassNightmareFloors(moreFloors: 1);
        Player.PassNightmareFloors(moreFloors: 1);
        Assert.Equal(Consts.EndOfAbyss, Player.NextNightmareAbyssFloor);
    }

    [Fact]
    public void Every_kind_of_map_finds_its_area()
    {
        Player.cur_area_id = Player_in_area_id.area2;
        foreach (var kind in typeof(AreaKind).GetFields())
        {
            int type = (int)kind.GetRawConstantValue()!;
            // Chapters and special quests have area records only for their own maps, so the player has to be on one of them
            Player.cur_map_id = type == AreaKind.SpecialQuest ? MapId.FireworksStore : MapId.MinePit;
            Registry.AreaRecord = null;
            Player.ChooseAreaRecord(type);
            Assert.True(Registry.AreaRecord != null, kind.Name);
        }
        Player.ChooseAreaRecord(areaKind: 77);
        Assert.NotNull(Registry.AreaRecord);
    }
}
