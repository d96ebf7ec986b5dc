/*
 * Shows one adventure level as a stamp and hands a click on it to the window once the level's day
 * has come. The window calls SetCallBack when it makes the stamp and init on each refresh. init
 * stores the level in baseData, which OpeningDay and the click handler read later. The difficulty
 * comes from Registry.AdventureMode, so init must run again when that changes.
 */
namespace EmberWilds;

/// <summary>A level's stamp: its number, its stars, or a lock.</summary>
public sealed class UI_AdventureItem : Component
{
    private const int LevelsInWorld = 9;

    private static readonly Colour Shut = Colour.Parse("6A6284");

    public Label chapter_name;

    public Label opensTxt;
    public Image start_1,
        start_2,
        start_3;
    public Image lock_img;

    public Image open_img;

    public Image sight;

    /// <summary>The tag "新" on a level that is open but not yet played.</summary>
    public SceneObject unlock_img;

    public Image lightStar,
        darkStar;

    /// <summary>The pictures of the worlds, each for nine levels.</summary>
    [Count(5)]
    public Image[] worlds;

    public AdventureObj? baseData;
    public Action<UI_AdventureItem>? callBack;

    /// <summary>
    /// Needs baseData, so it throws if it is read before init.
    /// </summary>
    private int OpeningDay =>
        Registry.Account.AdventureGame.OpensOn(
            baseData!,
            isDifficult: Registry.AdventureMode == Game_Adventure_Type.difficult
        );
    private bool IsTomorrow => Registry.PlayerDay == OpeningDay - 1;
    private SceneObject[] Faces => [unlock_img, open_img.Object, lock_img.Object];

    protected override void Awake()
    {
        foreach (var face in Faces)
            face.OnClick(OnEnterMapClick);
    }

    public void SetCallBack(Action<UI_AdventureItem> callBack) => this.callBack = callBack;

    /// <param name="press">Called when the stamp is pressed or let go, so that a swipe can begin on it.</param>
    public void init(AdventureObj level, Action<SceneObject, bool> press)
    {
        baseData = level;
        foreach (var face in Faces)
            face.OnPress(press);
        chapter_name.Text = $"{level.Number}";
        // Levels 1 to 9 give index 0, level 10 gives 1 and level 45 gives 4, the last of the five
        // pictures.
        open_img.Art = worlds[(level.Number - 1) / LevelsInWorld].Art;
        bool isDifficult = Registry.AdventureMode == Game_Adventure_Type.difficult;
        int state = isDifficult ? level.difficultState : level.simpleState,
            stars = isDifficult ? level.difficultStar : level.simpleStar;
        lock_img.Object.Active = state == AdventureObj.Closed;
        unlock_img.Active = state == AdventureObj.Open;
        opensTxt.Text = Registry.Account.AdventureGame.OpensAt(level, isDifficult) ?? "";
        open_img.Tint = sight.Tint = state == AdventureObj.Closed ? Shut : Colour.White;
        // Raised before each comparison, so the stars are tested as 1, 2 and 3: a level with 2
        // stars gets two light ones and a dark one.
        int number = 0;
        foreach (var star in (ReadOnlySpan<Image>)[start_1, start_2, start_3])
        {
            star.Object.Active = state == AdventureObj.Played;
            star.Art = (stars >= ++number ? lightStar : darkStar).Art;
        }
    }

    public void OnEnterMapClick(SceneObject? btn)
    {
        // The day decides here, not the state that init drew, so the answer is right even if the
        // day has changed since the last refresh.
        if (Registry.PlayerDay >= OpeningDay || Registry.IsAllOfAdventureOpen)
            callBack?.Invoke(this);
        else
            Registry.Hud.showAlertTxt(IsTomorrow ? "明日开启该关卡" : $"登录第{OpeningDay}天开启该关卡");
    }
}
