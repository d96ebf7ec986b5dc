/*
 * Checks how titles are earned, kept and shown to others. OnlyTitle turns the first title into the
 * one under test; then NoteChange, Win or initOnce updates it, and the test reads its progress and
 * flags. Some kinds are measured from what the player wears, others add up deeds, and a title once
 * earned stays earned.
 */
namespace EmberWilds.Tests;

public sealed class TitleTests : AccountGame
{
    private TitleListObj Titles => Player.Titles;

    /// <summary>
    /// Gives the first title the wanted kind and target, and marks all others as earned so that
    /// they can't be won during the test.
    /// </summary>
    private TitleObj OnlyTitle(int kind, int target)
    {
        var title = Titles.allTitleList[0];
        // The record belongs to the table, so it is copied before the change; otherwise the new
        // kind and target would reach beyond this title.
        title.Record = title.Record.DeepClone();
        (title.Record.type, title.Record.relu_value) = (kind, target);
        foreach (var other in Titles.allTitleList.Skip(1))
            other.Earned = 1;
        return title;
    }

    /// <summary>
    /// Also used for gems, where only the rarity of the record counts.
    /// </summary>
    private CollectObj Gear(int rarity) =>
        new("hat_10_3", 1, withoutAffixes: true)
        {
            Record = new GDEItemRootData { type = ItemKind.Equipment, rarity = rarity },
        };

    [Fact]
    public void A_deed_earns_its_title_once()
    {
        var title = OnlyTitle(kind: TitleKind.BestAgainstWorldBoss, target: 1);
        // The calls run from left to right: a mere change doesn't earn this title, the first win
        // does, and a second win reports nothing new.
        Assert.Equal(
            (false, true, false),
            (
                Titles.NoteChange(TitleKind.BestAgainstWorldBoss),
                Titles.Win(TitleKind.BestAgainstWorldBoss),
                Titles.Win(TitleKind.BestAgainstWorldBoss)
            )
        );
        title.IsWorn = title.IsSeenByOthers = 1;
        // Saves the flags and clears the mark of a new title, hence NewlyEarned = 0 after the
        // restart.
        SaveUtil.saveTitleAbout(areNoLongerNew: true);
        Restart();
        title = Titles.allTitleList[0];
        const int titlesInTable = 22;
        Assert.Equal(titlesInTable, Titles.allTitleList.Count);
        Assert.Equivalent(
            new
            {
                Earned = 1,
                cur_progress = 1,
                IsWorn = 1,
                IsSeenByOthers = 1,
                NewlyEarned = 0,
            },
            title
        );
        // The other titles are earned at most, not worn or shown, so each count is 1.
        Assert.Equal((1, 1), (Titles.getCurEquipCount(), Titles.getCurViewCount()));
    }

    [Fact]
    public void Titles_of_an_update_cannot_be_earned_before_it_is_out()
    {
        var title = OnlyTitle(kind: TitleKind.BestRescuer, target: 1);
        Registry.IsKitUpdateOut = false;
        // Before the update is out, a win is not even counted as progress.
        Assert.Equal((false, 0), (Titles.Win(TitleKind.BestRescuer), title.cur_progress));
        Registry.IsKitUpdateOut = true;
        Assert.Equal((true, 1), (Titles.Win(TitleKind.BestRescuer), title.Earned));
    }

    [Fact]
    public void A_title_for_worn_red_gear_stays_when_the_gear_is_taken_off()
    {
        var title = OnlyTitle(kind: TitleKind.RedGear, target: 3);
        var worn = Player.UsualGear.Slots;
        (worn[0], worn[1], worn[2]) = (
            new EquipObj(recordKey: "", Gear(Rarity.Red)),
            new EquipObj(recordKey: "", Gear(Rarity.Pink)),
            new EquipObj(recordKey: "", Gear(Rarity.Orange))
        );
        // Red and pink count and orange does not, which makes 2 of 3.
        Titles.initOnce();
        Assert.Equal((2, 0), (title.cur_progress, title.Earned));
        worn[2] = new EquipObj(recordKey: "", Gear(Rarity.Red));
        Titles.NoteChange(TitleKind.RedGear);
        // Only two pieces that count are left, but an earned title is not measured down again:
        // progress stays at 3.
        worn[0] = null;
        Titles.initOnce();
        Assert.Equal((3, 1, 1), (title.cur_progress, title.Earned, title.NewlyEarned));
    }

    [Fact]
    public void The_title_for_orange_gems_also_counts_better_ones()
    {
        var title = OnlyTitle(kind: TitleKind.OrangeGems, target: 24);
        var hat = Gear(Rarity.Blue);
        // Orange and pink count, gold is below orange, so the result is 2 of 24.
        hat.Gems = [Gear(Rarity.Orange), Gear(Rarity.Gold), Gear(Rarity.Pink)];
        Player.UsualGear.Worn(EquipType.Hat) = new EquipObj(recordKey: "", hat);
        Titles.NoteChange(TitleKind.OrangeGems);
        Assert.Equal(2, title.cur_progress);
    }

    [Fact]
    public void The_title_for_kills_counts_only_kills()
    {
        var title = OnlyTitle(kind: TitleKind.Kills, target: 3);
        Titles.NoteChange(TitleKind.Kills);
        // Must not add a kill: progress stays at the 1 that NoteChange counted, and the restart
        // reads that from the save.
        Titles.initOnce();
        Restart();
        Assert.Equal(1, Titles.allTitleList[0].cur_progress);
        Assert.Equal(0, title.Earned);
    }

    [Fact]
    public void Other_players_see_marks_beside_the_players_name()
    {
        Titles.allTitleList[2].IsSeenByOthers = Titles.allTitleList[16].IsSeenByOthers = 1;
        // The mark of the player's skin, and the titles that he shows, counted from 1
        Assert.Equal($"{ShownName.NoMark},3,17", Titles.NameFlags());
        // Sets the bonuses directly instead of wearing a skin. The glowing name is found although
        // it is second in the list, and the extra visits bring no mark.
        Account.Skins.curSkinBaseDict[SkinGroup.Ranking] =
        [
            new GDESkinRootData { effect_type = RankingLook.MoreVisits },
            new GDESkinRootData { effect_type = RankingLook.GlowingName },
        ];
        Assert.Equal($"{ShownName.GlowingMark},3,17", Titles.NameFlags());
    }

    [Fact]
    public void Prizes_of_several_contests_are_added_up_for_a_title()
    {
        var title = OnlyTitle(kind: TitleKind.FirstOfFirstWeek, target: 3);
        Titles.NoteChange(TitleKind.FirstOfFirstWeek, deeds: 2);
        // Belongs to another kind, so the progress stays at 2. The single prize that follows makes
        // 2 + 1 = 3 and reaches the target.
        Titles.NoteChange(TitleKind.SecondOfFirstWeek, deeds: 2);
        Assert.Equal((2, 0), (title.cur_progress, title.Earned));
        Titles.NoteChange(TitleKind.FirstOfFirstWeek, deeds: 1);
        Assert.Equal(1, title.Earned);
    }
}
