/*
 * New achievements go into a queue, and TellAchievements moves at most one per call to a free
 * banner, so it has to be called again for the rest. NoteAchievement then gives the banner a large
 * or a small layout and shows it. The arrays of banners, cups, names and descriptions belong
 * together by index.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    [Count(4)]
    public Banner[] getAchieveBgArr;

    [Count(4)]
    public SceneObject[] getAchieveCupArr;

    public Label[] getAchieveTxtArr,
        getAchieveInfoArr;

    private readonly Queue<GDEAchieveRootData> _achievementsToTell = [];

    public void showGetNewAchieve(GDEAchieveRootData row)
    {
        // In the survival mode the news is dropped, not kept for later.
        if (Registry.IsInSurvival)
            return;
        Announce.To(() => RewardWindows.showAchieveBtnTipIconShow());
        _achievementsToTell.Enqueue(row);
        TellAchievements();
        if (Registry.Player.curLevel >= FirstLevelWithAchievements)
            Announce.To(RewardWindows.ShowAchievementKey);
    }

    /// <summary>Tells the player of the next achievement.</summary>
    private void TellAchievements()
    {
        // The achievement stays in the queue until a later call finds the way clear.
        if (_achievementsToTell.Count == 0 || AreNotesInTheWay || IsSceneOn)
            return;
        // While one of these large banners is shown or waits, the search begins at the second
        // place.
        bool keepsFirstFree =
            LevelUpBanner.IsShownOrWaits || difficultClearBg.IsShownOrWaits || BannerOfResult.IsShownOrWaits;
        int free = Array.FindIndex(
            getAchieveBgArr,
            keepsFirstFree ? 1 : 0,
            static banner => !banner.IsShownOrWaits
        );
        if (free < 0)
            return;
        NoteAchievement(free, _achievementsToTell.Dequeue());
        Audio_Util.Play("get_achieve");
    }

    /// <summary>Lays out an achievement's banner.</summary>
    private void NoteAchievement(int place, GDEAchieveRootData row)
    {
        const float ColumnWidth = 300,
            WholeWidth = 250;
        // Has to be asked before Show below, or this banner would count itself. Only a lone banner
        // has room for the description; one that joins others is small.
        bool isAlone = !Array.Exists(getAchieveBgArr, shown => shown.IsShownOrWaits);
        var (size, nameLeft, cup) = isAlone
            ? (new Vector2(WholeWidth, 54), 40, 1)
            : (new Vector2(122, 21), 24, 0.6f);
        var note = getAchieveBgArr[place].Object.Get<Widget>();
        // The shift centres the banner in a column of 300: (300 - 250) / 2 = 25 when large, (300 -
        // 122) / 2 = 89 when small.
        note.Place = note.Place! with
        {
            Width = size.X,
            Height = size.Y,
            Shift = new((ColumnWidth - size.X) / 2, 0),
        };
        var picture = getAchieveCupArr[place].Get<Widget>();
        picture.Place = picture.Place! with { Left = isAlone ? 6 : -3 };
        getAchieveCupArr[place].LocalScale = new(cup);
        getAchieveTxtArr[place].Text = row.name;
        getAchieveTxtArr[place].Place = getAchieveTxtArr[place].Place! with
        {
            Left = nameLeft,
            Top = isAlone ? 5 : null,
        };
        getAchieveInfoArr[place].Text = row.desc;
        getAchieveInfoArr[place].Object.Active = isAlone;
        getAchieveBgArr[place].Show(seconds: 6);
    }
}
