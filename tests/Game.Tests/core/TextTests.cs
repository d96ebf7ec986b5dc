/*
 * Checks the texts that LangUtil builds or looks up: filled placeholders, diaries, chapters,
 * difficulty lines and the effects of map events. Lookups that find nothing are expected to give
 * an empty text rather than fail.
 */
namespace EmberWilds.Tests;

public sealed class TextTests : FighterGame
{
    [Fact]
    public void The_arguments_of_a_text_fill_its_placeholders()
    {
        // Without arguments the placeholder stays in the text as it is.
        Assert.Equal("剩余时间:{0}", LangUtil.getStr("剩余时间:{0}"));
        Assert.Equal("剩余时间:12:00", LangUtil.getStr("剩余时间:{0}", "12:00"));
    }

    [Fact]
    public void Every_diary_has_the_pages_that_it_announces()
    {
        // Counts the pages that are announced. A diary that announces too many fails on an empty
        // page, and one that announces too few leaves this below the number of keys in the table.
        int pages = 0;
        // The second part of a page's key is the number of its diary, which repeats for each page.
        foreach (string id in TextTable.Of("diary_pages").Keys.Select(k => k.Split('_')[1]).Distinct())
        {
            Assert.NotEqual("", LangUtil.getDiaryName(id));
            for (int page = 1; page <= LangUtil.getDiaryPageNum(id); page++, pages++)
                Assert.True(LangUtil.getDiaryTxt(id, page).Length > 0, $"{id} {page}");
        }
        Assert.Equal(TextTable.Of("diary_pages").Keys.Count(), pages);
        // A \n in the table becomes a line break
        Assert.DoesNotContain("\\n", string.Concat(LangUtil.ri_ji_dict!.Keys.Select(LangUtil.getRiJiStr)));
        Assert.Equal(
            // There is no diary 1: their numbers begin at 101
            ("", 1, ""),
            (LangUtil.getDiaryName("1"), LangUtil.getDiaryPageNum("1"), LangUtil.getDiaryTxt("1", page: 1))
        );
    }

    [Fact]
    public void Chapters_have_a_story_and_difficulties_have_a_line_of_text()
    {
        int last = Util.ChaptersOn(Difficulty.Ruin);
        Assert.All(
            Enumerable.Range(1, last),
            chapter => Assert.NotEqual("", LangUtil.getChapterDesc(chapter))
        );
        Assert.Equal("", LangUtil.getChapterDesc(last + 1));
        Assert.Equal(
            ("", "更多材料及稀有物品", "终极一战！"),
            (
                // There is no line 3
                LangUtil.DifficultyLine(line: 3, Difficulty.Normal),
                LangUtil.DifficultyLine(line: 2, Difficulty.Annihilation),
                LangUtil.DifficultyLine(line: 1, Difficulty.Legend)
            )
        );
    }

    [Fact]
    public void The_text_of_an_event_says_how_far_the_players_tools_protect_him()
    {
        // Shares become percentages: 0.3 gives +30% and 0.5 gives +50%. The green part is missing
        // until the player has a protection of his own.
        var critical = new GDEBodyToolRootData { value2 = 0.3f, value2_ps = 0.5f };
        Assert.Equal(
            "[FF5B2B]事件:敌人暴击率+30%，暴击伤害+50%[-]",
            LangUtil.getMapEventTxt(BodyToolKind.Saw, critical)
        );
        (Player.BodyTools.de_Crtical_Rate, Player.BodyTools.de_Crtical_Damage_Rate) = (0.1f, 0.2f);
        Assert.EndsWith(
            "[-][54FF80]（电锯装置:-10%，-20%）[-]",
            LangUtil.getMapEventTxt(BodyToolKind.Saw, critical)
        );

        var kit = Item(ItemKind.Kit);
        (kit.Record.subType, kit.KitRecord) = (
            KitKind.Defence,
            new GDEBodyToolRootData { value2_ps = 0.125f }
        );
        // Only a fitted kit protects. Its 0.125 shows as 12.5%, so the text keeps a decimal where
        // there is one.
        Player.Kits.Fitted[1] = kit;
        Assert.Equal(
            "[FF5B2B]寒气领域：每3秒5.5%几率被冰冻[-][54FF80]（护卫套件-12.5%）[-]",
            LangUtil.RescueText(KitKind.Defence, new GDEBodyToolRootData { value1_ps = 0.055f })
        );
    }
}
