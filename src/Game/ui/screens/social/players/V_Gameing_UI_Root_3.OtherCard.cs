using System.Text.Json;

namespace EmberWilds;

// The shelter's card as it shows another player: himself, what he has reached, and the ways to his gear and his friendship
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

    /// <summary>Ends a friendship with him.</summary>
    public SceneObject baseCityInfoDelFriendBtn;
    public Button baseCityInfoAddFriendBtn;
    public Image baseCityInfoOwnerSkin;

    [Count(5)]
    public Image[] baseCityInfoOwnerClothes;

    /// <summary>His records in the modes.</summary>
    [Count(6)]
    public Label[] baseCityInfoOtherLabelArr;

    /// <summary>The card lies above windows that lie high themselves; so will what opens from it.</summary>
    public bool isTopBaseCityInfo;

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

    public void baseCityInfoAddFriendBtnClick(SceneObject? btn)
    {
        if (!Registry.Player.KnowsCamp)
        {
            Announce.Toast("抵达营地后可以申请好友");
            return;
        }
        if (curOtherPlayerData is not { } asked || asked.Has("other_server") || !asked.Has("userid"))
            return;
        baseCityInfoAddFriendBtn.Usable = false;
        MyHttpUtil.addFriend(
            asked.Text("userid"),
            asked: () => Announce.Toast("申请成功，请等待对方同意", seconds: 1),
            failed: () =>
            {
                if (curOtherPlayerData?.Text("userid") == asked.Text("userid"))
                    baseCityInfoAddFriendBtn.Usable = true;
            }
        );
    }

    /// <summary>The key lies beside the one to his gear, and he would have to be won anew.</summary>
    private void AskToPart(SceneObject? btn) =>
        V_Gameing_Message.Show(
            LangUtil.getStr("是否删除好友【{0}】", other_player_name.Text),
            () => baseCityInfoDelFriendBtnClick()
        );

    public void baseCityInfoDelFriendBtnClick(SceneObject? btn = null)
    {
        if (curOtherPlayerData is not { } shown || !shown.Has("userid"))
            return;
        string friend = shown.Text("userid");
        closeMyBaseCityInfo();
        MyHttpUtil.delFriend(
            friend,
            removed: () =>
            {
                SaveUtil.ForgetFriend(friend);
                Announce.Toast("删除成功");
                Announce.To(() => Registry.Hud?.FriendsWindow.friendTab1Click());
            }
        );
    }

    private void WireOthersCard()
    {
        otherPlayerInfoBtn.OnClick(showOtherPlayerInfoClick);
        baseCityInfoAddFriendBtn.OnClick(baseCityInfoAddFriendBtnClick);
        baseCityInfoDelFriendBtn.OnClick(AskToPart);
    }

    /// <summary>Shows what only one's own card has, or only another player's.</summary>
    private void ShowCardParts(bool isOwn)
    {
        baseCityInfoOwnPart.Active = baseCityInfoRenameBtn.Active = baseCityInfoHelpBtn.Active = isOwn;
        baseCityInfoOthersPart.Active = baseCityInfoOwner.Active = !isOwn;
        baseCityInfoScaffold.Active = false;
    }

    /// <param name="told">Its fields are those of "base_info" in <see cref="PublicProfile"/>, in the same order.</param>
    private void ShowOthersRecords(SavedRecord told, int rankedValue)
    {
        bool isRankedByLevel =
            rankedValue != RankedRow.NoValue && Registry.Hud.ShownRanking == RankType.ShelterLevel;
        var progress = told.Group(4, separator: ',');
        WriteRecord(baseCityInfoLevelLabel, "避难所等级:", isRankedByLevel ? rankedValue : told.Amount(1));
        WriteRecord(baseCityInfoPlayerLevelLabel, "主角等级:", told.Amount(2));
        WriteRecord(baseCityInfoAchievePointLabel, "获得成就点数:", told.Amount(3));
        WriteRecord(
            baseCityInfoCurChapterLabel,
            "当前进度:",
            $"{LangUtil.getStr(RankedValue.DifficultyName(progress.Int(0)))}-{progress.Amount(1)}"
        );
        WriteRecord(baseCityInfoSciencePointLabel, "获得科技数量:", told.Amount(5));
        WriteRecord(baseCityInfoLabPointLabel, LangUtil.getStr("怪物总部层级") + ":", told.Amount(6));
        WriteRecord(baseCityInfoSurvivorCountLabel, "幸存者数量:", told.Amount(8));
        WriteRecord(baseCityInfoLiveTimeLabel, "无尽深渊层级:", FloorsPassed(told, field: 7));
        baseCityInfoZoneLabel.Text =
            told.Count >= RecordsWithZone ? ZoneNames.OnPlayerCard($"{told.Amount(16)}") : "";
        foreach (var (i, resident) in baseCityInfoResidents.Index())
            resident.Active = i < told.Amount(8);

        (string Title, int Value)[] modes =
        [
            ("弓箭挑战最高层级:", told.Amount(13)),
            ("挑战矿洞层级:", told.Amount(10)),
            ("伐木机等级:", told.Amount(14)),
            ("钻井机等级:", told.Amount(15)),
            ("无尽深渊-噩梦:", FloorsPassed(told, field: 11)),
            ("挑战矿洞-噩梦:", told.Amount(12)),
        ];
        foreach (var (label, (title, value)) in baseCityInfoOtherLabelArr.Zip(modes))
        {
            label.Object.Parent!.Active = told.Count >= RecordsWithModes;
            label.Text = title + value;
        }
    }

    /// <summary>Of the abyss a profile tells the floor that comes next.</summary>
    private static int FloorsPassed(SavedRecord told, int field) => Math.Max(told.Int(field) - 1, 0);

    private void ShowOthersRegion(string region)
    {
        const int LongestRegion = 12;
        bool isTold = region.Length is > 0 and <= LongestRegion;
        baseCityInfoIpAreaLabel.Text = "IP属地: " + (isTold ? Markup.Quoted(region) : "--");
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
