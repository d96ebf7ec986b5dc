using Engine;
using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

// The picture that covers a journey
public partial class V_Gameing_UI_Root
{
    private const int MiniGamePicture = -1,
        FirstPicture = 3,
        LastLevelWithTip = 7;

    public SceneObject loadingUi,
        loadingTip;
    public Image loadingUiSprite;

    /// <summary>No journey has been made since the game began.</summary>
    public bool isFirstIn = true;

    /// <param name="imgId">0 = any picture, -1 = that of the mini-games.</param>
    public void showLoadingUi(int imgId)
    {
        hideTen(false);
        mobileControlObj.Active = false;
        int number = isFirstIn ? FirstPicture : Util.rndInt(1, 5);
        isFirstIn = false;
        loadingUiSprite.Art =
            imgId == MiniGamePicture ? "Res_Texture/LoadingPic/loading_jump_game" : LoadingPicture(number);
        loadingTip.Active = Player.curLevel <= LastLevelWithTip;
        loadingUi.Active = true;
    }

    public void hideLoadingUi()
    {
        mobileControlObj.Active = true;
        loadingUi.Active = false;
    }

    [PictureName]
    private static string LoadingPicture([Tried("1..4")] int number) => $"Res_Texture/LoadingPic/loading_{number}";
}
