namespace EmberWilds;

/// <summary>One player of a ranking: place, name, rank, and what he is ranked by. The part RankRow draws it.</summary>
public abstract partial class RankedRow : Component
{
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
}
