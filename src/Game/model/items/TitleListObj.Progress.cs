/*
 * Keeps the progress of titles up to date and marks a title earned once it reaches the value in
 * its record. NoteChange and Win lead into check_one_title_progress, which goes through the
 * unearned titles of one kind and sends each to DoDeed or Count. A deed moves progress from 0 to 1
 * once, while Count works from the state of the player or account, or adds to the stored number.
 * Progress is saved as each title changes, through Earn or directly.
 */
namespace EmberWilds;

public partial class TitleListObj
{
    /// <summary>
    /// Updates the progress of a kind of titles. Returns whether the player has just earned one that is given for a
    /// single deed.
    /// </summary>
    /// <param name="titleKind">A <see cref="TitleKind"/>.</param>
    /// <param name="deeds">For titles that are given for a deed or a place in a contest: 1 if the player has earned the title.</param>
    public bool NoteChange(int titleKind, int deeds = 0) => check_one_title_progress(titleKind, deeds);

    public bool check_one_title_progress(int titleKind, int deeds = 0)
    {
        bool isDeedDone = false;
        if (!IsItsUpdateOut(titleKind))
            return false;
        foreach (var title in allTitleList)
        {
            // An earned title is skipped, so its progress can't fall again, for example after red
            // gear is taken off.
            if (title.IsEarned || title.Record.type != titleKind)
                continue;
            int before = title.cur_progress;
            if (IsDeed(titleKind))
                isDeedDone = DoDeed(title, deeds);
            else
                Count(title, deeds);
            // Earn saves by itself, so the other branch saves only progress that moved without
            // reaching the goal.
            if (title.cur_progress >= title.Record.relu_value)
                Earn(title);
            else if (title.cur_progress != before)
                SaveUtil.saveTitleAbout();
        }
        return isDeedDone;
    }

    public static bool IsItsUpdateOut(int kind) =>
        kind switch
        {
            TitleKind.BestRescuer => Registry.IsKitUpdateOut,
            TitleKind.RedMechParts or TitleKind.BestWithJewels => Registry.IsMechUpdateOut,
            _ => true,
        };

    private static bool IsDeed(int kind) =>
        kind
            is TitleKind.BestAgainstWorldBoss
                or TitleKind.BestRescuer
                or TitleKind.BestWithJewels
                or TitleKind.BestInLimitChallenge
                or TitleKind.BestArcher;

    /// <summary>Returns true only for the first time that a deed earns its title.</summary>
    public bool Win(int kind) => NoteChange(kind, deeds: 1);

    /// <summary>
    /// With deeds at 0, as in the calls from initOnce, nothing changes; with 1, progress becomes 1,
    /// and a second call returns false.
    /// </summary>
    private static bool DoDeed(TitleObj title, int deeds)
    {
        if (deeds != 1 || title.cur_progress == 1)
            return false;
        title.cur_progress = 1;
        return true;
    }

    /// <summary>
    /// Overwrites progress with a fresh count, so a repeated call gives the same number. The
    /// exceptions are Kills, which adds one per call whatever the value, and the last group, which
    /// adds the value. A type without a case keeps its progress.
    /// </summary>
    private void Count(TitleObj title, int value)
    {
        switch (title.Record.type)
        {
            case TitleKind.DifficultiesCleared:
                // The difficulty that the player has reached isn't counted as cleared yet:
                // reaching 4 gives 3.
                title.cur_progress = Registry.Player.Reached.Difficulty - 1;
                break;
            case TitleKind.RedGear:
                checkAllEquipRrarity(title);
                break;
            case TitleKind.ShelterLevel:
                title.cur_progress = Registry.Account.ShelterLevel;
                break;
            case TitleKind.PinkPets:
                // Slots from FirstAssistSlot on don't count, and an empty slot gives null, which
                // doesn't equal Pink.
                title.cur_progress = Registry
                    .Player!.Pets.InSlots.Take(PetListObj.FirstAssistSlot)
                    .Count(p => p?.Record.rarity == Rarity.Pink);
                break;
            case TitleKind.Kills:
                title.cur_progress++;
                break;
            case TitleKind.OrangeGems:
                checkAllRockRrarity(title);
                break;
            case TitleKind.SeasonLevel:
                title.cur_progress = Registry.Account.SeasonLevelReached;
                break;
            case TitleKind.RedMechParts:
                checkAllJiJiaRrarity(title);
                break;
            case TitleKind.PlacesWithTopSkin:
                checkAllBuildSkinRrarity(title);
                break;
            case TitleKind.EarlyPlayer
            or TitleKind.ThirdOfHalfMonth
            or TitleKind.SecondOfHalfMonth
            or TitleKind.FirstOfHalfMonth
            or TitleKind.ThirdOfFirstWeek
            or TitleKind.SecondOfFirstWeek
            or TitleKind.FirstOfFirstWeek:
                title.cur_progress += value;
                break;
        }
    }

    private static void Earn(TitleObj title)
    {
        title.Earned = title.NewlyEarned = 1;
        SaveUtil.saveTitleAbout();
        Announce.To(() => Registry.RewardWindows?.MarkTitleButton());
    }

    /// <summary>
    /// Joins usual gear and weapons; OfType drops the nulls of empty slots.
    /// </summary>
    private static IEnumerable<CollectObj> WornGear()
    {
        var player = Registry.Player;
        return player
            .UsualGear.Slots.Select(e => e?.Item)
            .Concat(player.UsualWeapons.Slots.Select(w => w?.Item))
            .OfType<CollectObj>();
    }

    public void checkAllEquipRrarity(TitleObj title) =>
        title.cur_progress = WornGear().Count(i => i.Record.rarity >= Rarity.Red);

    /// <summary>
    /// Adds up the gems of all worn items; an empty socket is null, and its comparison with Orange
    /// is false.
    /// </summary>
    public void checkAllRockRrarity(TitleObj title) =>
        title.cur_progress = WornGear().Sum(i => i.Gems.Count(gem => gem?.Record.rarity >= Rarity.Orange));

    public void checkAllJiJiaRrarity(TitleObj title) =>
        title.cur_progress = Registry.Player.Mech.CountPartsFrom(Rarity.Red);

    /// <summary>
    /// Counts groups, not skins: a group adds one if the last skin in its list is owned, so the
    /// order matters and each list needs at least one skin.
    /// </summary>
    public void checkAllBuildSkinRrarity(TitleObj title) =>
        title.cur_progress = Registry.Account.Skins.ByGroup.Values.Count(skins => skins[^1].OwnedStage > 0);
}
