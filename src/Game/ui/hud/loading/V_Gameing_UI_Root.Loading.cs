/*
 * Covers the game with a picture and a tip while a map loads. showLoadingUi puts the cover up and
 * takes the stick away, and hideLoadingUi undoes both. While the cover is up, TickLoading fits the
 * picture again and again, so that it follows a change of the screen's size.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>For <see cref="showLoadingUi"/>: one of the usual pictures, or the picture of the mini game.</summary>
    public const int AnyPicture = 0,
        MiniGamePicture = -1;
    private const int Pictures = 4,
        FirstPicture = 3,
        LastLevelWithTip = 7;

    private const float PictureShape = 16f / 9;

    public SceneObject loadingUi;

    public ref SceneObject LoadingScreen => ref loadingUi;

    public Label loadingTip;
    public Image loadingUiSprite;

    public bool isFirstIn = true;

    public void showLoadingUi(int imgId)
    {
        // This also stops the hero, who would otherwise walk on under the cover.
        ReleaseStick();
        StickHolder.Active = false;
        // The first call takes the fixed picture and later ones draw from 1 to 4. A call for the
        // mini game ignores the number, but still uses up isFirstIn.
        int number = isFirstIn ? FirstPicture : Util.rndInt(1, Pictures + 1);
        isFirstIn = false;
        Cover(imgId == MiniGamePicture ? "Res_Texture/LoadingPic/loading_jump_game" : LoadingPicture(number));
        var tips = TextTable.Of("loading_tips");
        // The second of the server's time picks the tip: with 7 tips, second 23 gives 23 % 7 = 2,
        // the third key. The table must not be empty, or the remainder would divide by zero.
        loadingTip.Text = tips[tips.Keys.ElementAt(Registry.LastServerTime.Second % tips.Keys.Count())][0][
            "text"
        ];
        loadingTip.Object.Active = Registry.Player.curLevel <= LastLevelWithTip;
    }

    /// <summary>Covers the first frame with a picture.</summary>
    public void CoverFirstFrame() => Cover(LoadingPicture(FirstPicture));

    public void hideLoadingUi()
    {
        StickHolder.Active = true;
        LoadingScreen.Active = false;
        _foeLastNearAt = _foeLastSeenAt = -CalmSeconds; // enemies of the last map no longer keep buttons hidden
    }

    private void Cover([PictureName] string picture)
    {
        loadingUiSprite.Art = picture;
        CoverScreen(loadingUiSprite);
        LoadingScreen.Active = true;
    }

    private void TickLoading()
    {
        if (LoadingScreen.Active)
            CoverScreen(loadingUiSprite);
    }

    private void CoverScreen(Image picture)
    {
        var screen = World.Camera.Screen / World.Interface.Scale;
        // Takes the larger width, so that the picture overhangs the screen rather than leaving a
        // gap. A screen of 2400 x 1080 needs max(2400, 1920) = 2400 and a height of 1350; one of
        // 1600 x 1200 needs a width of about 2133 and a height of 1200.
        float width = Math.Max(screen.X, screen.Y * PictureShape);
        picture.Place = picture.Place! with { Width = width, Height = width / PictureShape };
        picture.Arrange();
    }

    [PictureName]
    private static string LoadingPicture([CheckedWith("1..4")] int number) =>
        $"Res_Texture/LoadingPic/loading_{number}";
}
