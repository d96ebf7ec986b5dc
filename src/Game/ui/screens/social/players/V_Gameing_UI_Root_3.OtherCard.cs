using System.Text.Json;

namespace EmberWilds;

// The shelter's card as it shows another player
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The layer of the player's own card; those of others lie higher.</summary>
    private const int CardDepth = 700;
    private const int OthersCardDepth = 1750,
        OthersCardDepthOnTop = 2750,
        RecordsWithModes = 16,
        RecordsWithZone = 17;

    /// <summary>How the player's own card opens.</summary>
    private const Door OwnCard = Door.OpensWhileNoneIsOpen & ~Door.NotRightAfterWindowChange;
    private const Door OthersCard = Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview,
        OthersCardOverWindow = Door.ClosesOnBackKey | Door.ClosesPreview;

    /// <summary>The shelter's card, of the player himself or of another.</summary>
    public Panel baseCityInfoMainPanel;

    /// <summary>All that only one's own card offers.</summary>
    public SceneObject baseCityInfoOwnPart;

    /// <summary>All that only another player's card offers.</summary>
    public SceneObject baseCityInfoOthersPart;

    /// <summary>The other player himself.</summary>
    public SceneObject baseCityInfoOwner;

    /// <summary>Leads to his gear.</summary>
    public SceneObject otherPlayerInfoBtn;

    public Image baseCityInfoOwnerSkin;

    [Count(5)]
    public Image[] baseCityInfoOwnerClothes;

    /// <summary>The card lies above windows that lie high themselves; so will what opens from it.</summary>
    public bool isTopBaseCityInfo;

    /// <summary>Another player's card lies above windows that lie high themselves.</summary>
    public ref bool IsCardAboveOtherWindows => ref isTopBaseCityInfo;

    /// <summary>How the card that is open was opened.</summary>
    private Door _cardDoor = OwnCard;

    /// <param name="reply">His profile.</param>
    /// <param name="toldValue">What the ranking has told of him, which may be newer; else <see cref="RankedRow.NoValue"/>.</param>
    /// <param name="name">As a label shows it: see <see cref="ShownName.Of"/>.</param>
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

    /// <summary>Shows what only one's own or only another's card has.</summary>
    private void ShowCardParts(bool isOwn)
    {
        baseCityInfoOwnPart.Active = baseCityInfoRenameBtn.Active = baseCityInfoHelpBtn.Active = isOwn;
        baseCityInfoOthersPart.Active = baseCityInfoOwner.Active = !isOwn;
        baseCityInfoScaffold.Active = false;
    }

    /// <summary>His profile doesn't tell how his shelter looks, so it has the plain look.</summary>
    private void ShowOthersYard(OtherProfile profile)
    {
        ShelterLooks.Stand(baseCityInfoHouse, ShelterLooks.Of(SkinGroup.Shelter, number: 0));
        var worn = profile.Things("equip_list", baseCityInfoOwnerClothes.Length, ItemKind.Equipment);
        new Doll(baseCityInfoOwnerSkin, baseCityInfoOwnerClothes).Show(profile.Skin, worn);
        baseCityInfoOwnerClothes[^1].Object.Active = false; // armour is worn under the clothes
    }

    /// <param name="id">"" when the server doesn't tell it.</param>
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
