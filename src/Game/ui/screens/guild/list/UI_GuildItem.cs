namespace EmberWilds;

/// <summary>The row of a guild that can be joined.</summary>
public sealed class UI_GuildItem : GuildCard
{
    /// <summary>What comes of an application: the leader has to decide, or the player is a member at once.</summary>
    public const int Waits = 1,
        JoinedAtOnce = 2;

    public Label joinbtn_txt;
    public Button joinBtn;

    public Button outBtn;

    /// <summary>The guild's place on the page, from 1.</summary>
    public int idx;
    public Guild data = new();

    /// <summary>Called with what has come of an application.</summary>
    public Action<int>? callBack;

    public void Init(int place, Guild? data)
    {
        if (data == null)
            return;
        (idx, this.data) = (place, data);
        joinBtn.OnClick(clickJoinBtn);
        outBtn.OnClick(clickOutBtn);
        UpdateUI();
    }

    public void SetCallBack(Action<int> callBack) => this.callBack = callBack;

    public void UpdateUI()
    {
        Draw(
            idx,
            data.id,
            Markup.Quoted(data.name),
            data.LeaderName,
            data.level,
            data.memberCount,
            seats: data.Seats
        );
        bool hasApplied = data.alreadyApply == 1,
            isFull = data.memberCount >= data.Seats;
        joinBtn.Object.Active = !hasApplied;
        outBtn.Object.Active = hasApplied;
        joinBtn.Usable = !isFull;
        joinbtn_txt.Text = LangUtil.getStr(isFull ? "已满" : "申请");
    }

    public void clickJoinBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var guild = data;
        MyHttpUtil.applyJoinGuild(guild.id, reply => Settle(guild, reply, applied: 1));
    }

    public void clickOutBtn(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        var guild = data;
        MyHttpUtil.cancelJoinGuild(guild.id, reply => Settle(guild, reply, applied: 0));
    }

    /// <summary>
    /// Notes what has come of an application. When the server answers, the row may show another guild.
    /// </summary>
    private void Settle(Guild guild, System.Text.Json.JsonElement reply, int applied)
    {
        if (!reply.IsDone())
            return;
        guild.alreadyApply = applied;
        if (guild == data)
            UpdateUI();
        callBack?.Invoke(applied == 1 && reply.Text("type").ToWhole() == JoinedAtOnce ? JoinedAtOnce : Waits);
    }
}
