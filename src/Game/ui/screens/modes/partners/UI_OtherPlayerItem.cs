using System.Text.Json;

namespace EmberWilds;

/// <summary>The row of another player who can be chosen as a partner for a fight.</summary>
public partial class UI_OtherPlayerItem : Component
{
    /// <summary>Up to this level the player's partner is a copy of himself.</summary>
    private const int LastLevelWithOwnLikeness = 14;

    /// <summary>The name that other windows show for a player without a name.</summary>
    private const string StandInName = "神秘组织";

    public Label title_txt,
        name_txt,
        lv_txt;
    public AttachedTween tweenColor;
    public Button viewBtn,
        chooseBtn;

    public Puppet figure;

    /// <summary>
    /// The number of the figure in which the partner fights, up to <see cref="V_OtherPlayer.LookCount"/>.
    /// </summary>
    public int Look { get; private set; }

    /// <summary>The coat of that figure, up to <see cref="V_OtherPlayer.CoatCount"/>.</summary>
    public int Coat { get; private set; }

    public string player_id = "",
        playerName = "";
    public int level;

    /// <summary>A <see cref="PartnerFor"/>.</summary>
    public int battleType;

    /// <summary>Null until the server has sent the player's profile.</summary>
    public JsonElement? playerData;

    /// <summary>Shows a player of about the same level, or a friend; the other argument is null.</summary>
    public void init(RankDataForOnePlayer? ranked, FriendPlayer? friend, int battleType)
    {
        viewBtn.OnClick(clickViewBtn);
        chooseBtn.OnClick(clickChooseBtn);
        viewBtn.Usable = chooseBtn.Usable = true;
        playerData = null;
        this.battleType = battleType;
        if (ranked != null)
        {
            // This list isn't a ranking: its players have about the same level, and rankValue is their level
            (player_id, playerName, level) = (ranked.userid, ranked.displayName, ranked.rankValue);
            updateInfo(ranked.nameFlag);
        }
        else if (friend != null)
        {
            (player_id, playerName) = (friend.userid, friend.displayName);
            _ = int.TryParse(friend.level, out level);
            updateInfo(friend.flag);
        }
    }

    public void ShowLook(int look, int coat)
    {
        (Look, Coat) = (look, coat);
        figure.Kind = V_OtherPlayer.FigureOf(look, coat);
        if (battleType == PartnerFor.Foundry)
            figure.RestState = AvatarWeapon.Bow.Idle;
    }

    public void updateInfo(string nameFlag)
    {
        playerName = Markup.Quoted(Util.NameOrMadeUpOne(playerName));
        name_txt.Text = playerName;
        ShownName.Read(nameFlag).Show(name_txt, tweenColor, title_txt);
        lv_txt.Text = $"{LangUtil.getStr("等级:")} {level}";
        viewBtn.Object.Active = chooseBtn.Object.Active = playerName != LangUtil.getStr(StandInName);
    }

    public void clickViewBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        AskOnce(viewBtn, player_id, getPlayerDataSuccToView);
    }

    public void clickChooseBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        Registry.Hud.WorldMap.closeOtherPlayerListBtn.Usable = true; // should no answer come, the player can go on alone
        bool takesOwn = Registry.Player.curLevel <= LastLevelWithOwnLikeness;
        AskOnce(
            chooseBtn,
            takesOwn ? Registry.UserId : player_id,
            data =>
                getPlayerDataSuccToFight(takesOwn && !data.Has("base_info") ? MyHttpUtil.MyProfile() : data)
        );
    }

    public void getPlayerDataSuccToView(JsonElement profile)
    {
        if (!profile.Has("base_info"))
        {
            Announce.Toast("该用户暂时无法查看", seconds: 3);
            return;
        }
        playerData = profile;
        Registry.ShelterWindows.showOtherPlayerInfo(profile, playerName, isAboveOtherWindows: false);
    }

    /// <param name="id">Whose profile is asked for.</param>
    private void AskOnce(Button key, string id, Action<JsonElement> use)
    {
        string asked = player_id;
        Registry.ShelterWindows.AskForPlayerOnce(
            asked == "" ? "" : id,
            playerData,
            key,
            isAwaited: () => Exists && Object.ActiveInHierarchy && player_id == asked,
            use
        );
    }
}
