namespace EmberWilds;

/// <summary>Friends window.</summary>
public partial class V_Friend_Sys_UI : Component
{
    private const int SearchList = 3;

    /// <summary>Null while its window isn't drawn.</summary>
    public SceneObject? uiFriendListMain;
    public int curFriendListType;

    /// <summary>It is open on friends, requests or recommendations. Only who was searched for can be asked from his card.</summary>
    public bool ListsKnownPlayers => uiFriendListMain is { Active: true } && curFriendListType != SearchList;

    public void openFriendList() => NotBuilt.Yet();

    public void friendTab1Click(SceneObject? btn) => NotBuilt.Yet();
}
