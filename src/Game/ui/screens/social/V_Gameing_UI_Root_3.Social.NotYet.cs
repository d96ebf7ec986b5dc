namespace EmberWilds;

// Friends, other players and mail
public partial class V_Gameing_UI_Root_3
{
    private void WireOtherPlayer() => NotBuilt.Yet();

    /// <param name="rankVal">What a ranking has told of him; -1 for nothing.</param>
    public void openOtherPlayerBaseCityInfo(System.Text.Json.JsonElement data, int rankVal, string name, bool isTop) =>
        NotBuilt.Yet();

    private void WireMail() => NotBuilt.Yet();

    public void btnFriendClick(SceneObject? btn) => NotBuilt.Yet();

    public void mailCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
