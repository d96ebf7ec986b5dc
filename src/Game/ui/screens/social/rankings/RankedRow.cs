using System.Text.Json;

namespace EmberWilds;

/// <summary>One player of a ranking: place, name, rank, and what he is ranked by. The part RankRow draws it.</summary>
public abstract class RankedRow : Component
{
    /// <summary>A player who is looked at outside of any ranking has nothing that he is ranked by.</summary>
    public const int NoValue = -1;

    /// <summary>Only the first ones of a ranking can be liked.</summary>
    public const int PlacesWithLikes = 10;

    /// <summary>Stands in for the name of a player who has none.</summary>
    protected const string Nobody = "神秘组织";

    private static readonly Colour Own = new(1, 0.6f, 0);

    public Image rank_bg,
        step_badge;
    public Label rank_txt,
        title_txt,
        name_txt;

    /// <summary>What he is ranked by, in words.</summary>
    public Label lv_txt;
    public Label step_txt,
        like_num_txt;

    /// <summary>Shows his card.</summary>
    public Button viewBtn;
    public Button likeBtn;

    /// <summary>Lets a red name glow.</summary>
    public AttachedTween tweenColor;

    /// <summary>The edges of the first three cards.</summary>
    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    public string player_id = "",
        playerName = "",
        // how his name looks, red or glowing, and the numbers of the titles beside it: see ShownName.Read
        nameFlag = "";

    /// <summary>His likes, or his zone's number in rankings of all zones.</summary>
    public int like_num;

    /// <summary>What he is ranked by.</summary>
    public int rankVal;

    /// <summary>His place, from 1.</summary>
    public int rankNum;
    public int playerStep;

    /// <summary>The row shows the player himself.</summary>
    protected bool IsOwn => player_id == Registry.UserId;

    /// <summary>Hides behind a stand-in, so there is nothing to look at.</summary>
    protected bool IsNobody { get; private set; }

    /// <summary>Takes over what the ranking tells of this player, and sets up the row's keys.</summary>
    protected void Take(RankDataForOnePlayer player)
    {
        (player_id, playerName, nameFlag) = (player.userid, player.displayName, player.nameFlag);
        (rankVal, rankNum) = (player.rankValue, player.rankNum);
        (like_num, playerStep) = (Ranked.Number(player.like), Ranked.Number(player.playerStep));
        viewBtn.OnClick(clickViewBtn);
        viewBtn.Usable = true;
        likeBtn.OnClick(clickLikeBtn);
        name_txt.OnClick(clickNameBtn);
    }

    /// <param name="medal">1 to 3; any other place has a number.</param>
    protected void DrawPlace(int medal, int place)
    {
        new RankMedal(rank_bg, rank_txt, podium).Show(medal, place);
        rank_txt.Tint = IsOwn ? Own : Colour.White;
    }

    /// <summary>With a stand-in for who has no name.</summary>
    protected void DrawName(string otherwise, Func<string, string> wording)
    {
        string standIn = IsOwn ? "我" : otherwise;
        IsNobody = standIn == Nobody && PlayerName.IsMissing(playerName);
        playerName = ShownName.Of(playerName, standIn);
        name_txt.Text = wording(playerName);
        ShownName.Read(nameFlag).Show(name_txt, tweenColor, title_txt);
        viewBtn.Object.Active = !IsNobody;
        var step = Ranked.Step(playerStep)!;
        (step_txt.Text, step_txt.Tint) = ("段位: " + step.name, Util.getColor32ByRarity(step.rariry));
        step_badge.Art = Ranked.Badge(playerStep);
    }

    public void clickNameBtn(SceneObject? btn) => ShownName.Read(nameFlag).Explain();

    /// <summary>Asks the server for his profile, and shows his card.</summary>
    public void clickViewBtn(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!IsKnown())
            return;
        viewBtn.Usable = false;
        var (player, board) = (player_id, Registry.Hud.ShownRanking);
        Registry.ShelterWindows.AskForPlayer(
            player,
            isAwaited: () => IsShown(player) && Registry.Hud.ShownRanking == board,
            data => ShowCard(data, rankVal, NameOnCard, IsCardOnTop),
            ended: () => viewBtn.Usable = true
        );
    }

    /// <summary>Rows are used again for others, and closed windows keep theirs.</summary>
    protected bool IsShown(string player) => Exists && Object.ActiveInHierarchy && player_id == player;

    protected virtual string NameOnCard => playerName;
    protected virtual bool IsCardOnTop => false;

    /// <param name="value">What he is ranked by, or <see cref="NoValue"/>.</param>
    public static void ShowCard(JsonElement player, int value, string name, bool isOnTop = false)
    {
        Registry.ShelterWindows.openOtherPlayerBaseCityInfo(player, value, name, isOnTop);
        Registry.Account.SeasonQuests?.CountDeed(PassQuestKind.ViewPlayer);
    }

    // ---- likes

    /// <summary>Null in a ranking without any.</summary>
    protected abstract LikeBoard? Likes { get; }

    /// <param name="place">From 1.</param>
    protected void OfferLike(int place)
    {
        bool hasLikes = place <= PlacesWithLikes && Likes != null;
        like_num_txt.Object.Active = hasLikes && !IsNobody;
        like_num_txt.Text = $"{like_num}";
        likeBtn.Object.Active = hasLikes && Likes!.Offers(player_id);
        likeBtn.Usable = true;
    }

    public void clickLikeBtn(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!IsKnown() || Likes is not { } likes)
            return;
        likeBtn.Usable = false;
        string player = player_id;
        likes.Give(player, () => ShowLiked(likes, player), failed: () => likeBtn.Usable = true);
    }

    /// <summary>By then the row may show somebody else, or another ranking.</summary>
    private void ShowLiked(LikeBoard board, string player)
    {
        if (player_id == player && Likes?.Key == board.Key)
        {
            hideLikeBtn();
            like_num_txt.Text = $"{++like_num}";
        }
        LikeIsGiven(board);
    }

    /// <summary>The window may have to take its other offers back.</summary>
    protected virtual void LikeIsGiven(LikeBoard board) { }

    public void hideLikeBtn() => likeBtn.Object.Active = false;

    /// <summary>False: the server hasn't told who he is, and the player reads so.</summary>
    protected bool IsKnown()
    {
        if (player_id.Length > 0)
            return true;
        Announce.Toast("暂时无法获得该玩家信息");
        return false;
    }
}
