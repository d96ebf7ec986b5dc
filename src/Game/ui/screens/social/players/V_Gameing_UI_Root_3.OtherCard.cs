using System.Text.Json;

namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int CardDepth = 700;
    private const int OthersCardDepth = 1750,
        OthersCardDepthOnTop = 2750,
        RecordsWithModes = 16,
        RecordsWithZone = 17;

    private const Door OwnCard = Door.OpensWhileNoneIsOpen & ~Door.NotRightAfterWindowChange;
    private const Door OthersCard = Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
        OthersCardOverWindow = Door.ClosesOnBackKey | Door.ClosesPreview;

    public Panel baseCityInfoMainPanel;
    public SceneObject baseCityInfoOwnPart;
    public SceneObject baseCityInfoOthersPart;
    public SceneObject baseCityInfoOwner;
    public SceneObject otherPlayerInfoBtn;
    public Image baseCityInfoOwnerSkin;

    [Count(5)]
    public Image[] baseCityInfoOwnerClothes;

    /// <summary>True when another player's card was opened from a window that lies above most others.</summary>
    public bool isTopBaseCityInfo;

    /// <inheritdoc cref="isTopBaseCityInfo"/>
    public ref bool IsCardAboveOtherWindows => ref isTopBaseCityInfo;

    private Door _cardDoor = OwnCard;

    /// <param name="toldValue">The value that the ranking has told of the player, which may be newer than the
    /// profile. <see cref="RankedRow.NoValue"/> when the card isn't opened from a ranking.</param>
    /// <param name="name">The player's name as a label shows it: see <see cref="ShownName.Of"/>.</param>
    public void openOtherPlayerBaseCityInfo(
        JsonElement reply,
        int toldValue,
        string name,
        bool isAboveOtherWindows
    )
    {
        var profile = new OtherProfile(reply);
        if (profile.Text("base_info").Length == 0)
        {
            Announce.Toast("该用户暂时无法查看", seconds: 3);
            return;
        }
        closeMyBaseCityInfo();
        _cardDoor = Registry.Hud.IsAsideForWindow ? OthersCardOverWindow : OthersCard;
        if (!ShelterCardDoor.Open())
            return;
        IsCardAboveOtherWindows = isAboveOtherWindows;
        baseCityInfoMainPanel.Depth = isAboveOtherWindows ? OthersCardDepthOnTop : OthersCardDepth;
        baseCityInfoMainPanel.VeilDarkness = WindowLayer.Veil(_cardDoor == OthersCardOverWindow);
        curOtherPlayerData = reply;
        string shown = PlayerName.IsMissing(name) ? LangUtil.getStr("神秘组织") : name;
        other_player_name.Text = shown;
        ShelterCardName.Text = LangUtil.getStr("{0}的避难所", shown);
        ShowCardParts(isOwn: false);
        ShowOthersRecords(profile.Fields("base_info"), toldValue);
        ShowOthersRegion(profile.Text("ip_region"));
        ShowOthersYard(profile);
        OfferFriendship(profile.Text("userid"), name);
    }

    private void WireOthersCard()
    {
        otherPlayerInfoBtn.OnClick(showOtherPlayerInfoClick);
        baseCityInfoAddFriendBtn.OnClick(baseCityInfoAddFriendBtnClick);
        baseCityInfoDelFriendBtn.OnClick(AskToPart);
    }

    private void ShowCardParts(bool isOwn)
    {
        baseCityInfoOwnPart.Active = baseCityInfoRenameBtn.Active = baseCityInfoHelpBtn.Active = isOwn;
        baseCityInfoOthersPart.Active = baseCityInfoOwner.Active = !isOwn;
        baseCityInfoScaffold.Active = false;
    }

    /// <summary>Shows the player in front of his shelter.</summary>
    private void ShowOthersYard(OtherProfile profile)
    {
        ShelterLooks.Stand(baseCityInfoHouse, ShelterLooks.Of(SkinGroup.Shelter, number: 0));
        var worn = profile.Things("equip_list", baseCityInfoOwnerClothes.Length, ItemKind.Equipment);
        new Doll(baseCityInfoOwnerSkin, baseCityInfoOwnerClothes).Show(profile.Skin, worn);
        baseCityInfoOwnerClothes[^1].Object.Active = false; // armour is worn under the clothes
    }

    /// <param name="id">The other player's user id; "" when the server doesn't tell it.</param>
    private void OfferFriendship(string id, string name)
    {
        bool isOwn = id == Registry.UserId,
            isFriend = !isOwn && Registry.Account.isFriend(id);
        bool isOfOtherZone = name.Contains("区）"),
            isOfferedInList = Registry.Hud.FriendsWindow.RowsOfferFriendship;
        baseCityInfoDelFriendBtn.Active = isFriend;
        baseCityInfoAddFriendBtn.Object.Active = !isFriend;
        baseCityInfoAddFriendBtn.Refuses = !Registry.Player.KnowsCamp;
        baseCityInfoAddFriendBtn.Text = LangUtil.getStr(Registry.Player.KnowsCamp ? "加为好友" : "到营地后");
        baseCityInfoAddFriendBtn.Usable = id.Length == 0 || !(isOwn || isOfOtherZone || isOfferedInList);
    }
}
