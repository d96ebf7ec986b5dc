namespace EmberWilds;

/// <summary>The row of a player in a ranking: place, name, rank, and the value by which the ranking sorts.</summary>
public abstract partial class RankedRow : Component
{
    protected const string Nobody = "神秘组织";

    private static readonly Colour Own = new(1, 0.6f, 0);

    public Image rank_bg,
        step_badge;
    public Label rank_txt,
        title_txt,
        name_txt;

    public Label lv_txt;
    public Label step_txt,
        like_num_txt;

    public Button likeBtn;

    /// <summary>The animation that lets a red name glow.</summary>
    public AttachedTween tweenColor;

    [Count(RankMedal.Medals)]
    public SceneObject[] podium;

    public string player_id = "",
        playerName = "",
        // how the name looks, red or glowing, and the numbers of the titles beside it: see ShownName.Read
        nameFlag = "";

    /// <summary>The number of the player's likes; in rankings over all zones, the number of his zone.</summary>
    public int like_num;

    public int rankVal;

    public int rankNum;
    public int playerStep;

    protected bool IsOwn => player_id == Registry.UserId;

    /// <summary>True when the row shows <see cref="Nobody"/> in place of a name.</summary>
    protected bool IsNobody { get; private set; }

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

    /// <param name="medal">The place of the medal, 1 to 3. Any other number shows the place as a number.</param>
    protected void DrawPlace(int medal, int place)
    {
        new RankMedal(rank_bg, rank_txt, podium).Show(medal, place);
        rank_txt.Tint = IsOwn ? Own : Colour.White;
    }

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
