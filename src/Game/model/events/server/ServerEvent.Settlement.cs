using System.Text.Json;

namespace EmberWilds;

// The end of an event
public abstract partial class ServerEvent
{
    private const int RanksAsked = 10;
    private const float ToastSeconds = 5;

    /// <summary>The id of the event that is being settled. Several requests may settle the same event; only the first answer counts.</summary>
    private string _settled = "";

    /// <summary>Rewards that were earned and not taken; each list fills a letter of its own.</summary>
    private List<List<CollectObj>> _owed = [];

    private bool IsSettling => _settled.Length > 0 && _settled == SavedId;

    public abstract List<GDESellRootData> RewardsByPlace { get; protected set; }

    /// <summary><paramref name="nextEventJson"/> is handed on unchanged with the server's answer.</summary>
    protected abstract void AskForRewards(string id, string nextEventJson);

    /// <summary>Returns the rewards that the player has paid for or earned by draws, and hasn't taken in time.</summary>
    /// <param name="old">The event that is over, as the server describes it now.</param>
    protected virtual IEnumerable<List<CollectObj>> Owed(JsonElement old) => [];

    /// <summary><paramref name="nextEventJson"/> is what the server told of the next event.</summary>
    public void handleSendReward(string nextEventJson)
    {
        _settled = SavedId;
        if (_settled.Length > 0)
            AskForRewards(_settled, nextEventJson);
    }

    /// <param name="oldEventJson">The event that is over, as the server describes it now.</param>
    public void InitRankScoreReward(string oldEventJson, string nextEventJson)
    {
        if (oldEventJson.Length == 0 || !IsSettling)
            return;
        var config = Parse(oldEventJson);
        _owed = [.. Owed(config)];
        if (!config.Has(Names.RewardList))
        {
            SaveUtil.AllOrNothing(PayAndForget);
            BeginNext(nextEventJson);
            return;
        }
        RewardsByPlace = [];
        try
        {
            initRankReward(config.GetProperty(Names.RewardList));
        }
        catch (Exception error)
        {
            Log.Error(
                $"{Names.Name} {_settled}: rewards for ranks after the {RewardsByPlace.Count}. are damaged",
                error
            );
        }
        MyHttpUtil.getTimeLimitRank(getRankSucc, Names.Ranking + _settled, RanksAsked, nextEventJson);
    }

    public void initRankReward(JsonElement jsonRankReward)
    {
        foreach (var reward in jsonRankReward.EnumerateArray())
            RewardsByPlace.Add(HolidayDataClass.RankRow(reward.As<BlessingRankRewardData>()));
    }

    /// <summary>Mails the rewards of the event that is over, and begins the next one.</summary>
    public void getRankSucc(JsonElement reply, string nextEventJson)
    {
        if (!IsSettling)
            return;
        int? place = RankRewards.PlaceIn(reply);
        SaveUtil.AllOrNothing(() =>
        {
            if (place != null)
                MailReward(place.Value);
            PayAndForget();
        });
        BeginNext(nextEventJson);
    }

    private void PayAndForget()
    {
        foreach (var goods in _owed)
            ForgottenRewards.Mail(
                "活动奖励补发",
                $"{Names.NameInLetter}中还有奖励没有领取，现补发给你，请查收。",
                goods
            );
        _owed = [];
        ForgetSave();
    }

    private void MailReward(int place)
    {
        if (RankRewards.RowFor(place, RewardsByPlace) is not { } row)
        {
            Log.Warn($"{Names.Name} {_settled}: the server has no reward for rank {place}");
            return;
        }
        var mail = RankRewards.Mail(
            Names.MailTitle,
            $"恭喜你在{Names.NameInLetter}中获得:\n第{place}名\n请查收奖励。",
            row
        );
        mail.rank_type = Names.MailKind;
        mail.RankingPeriod = _settled.ToWhole();
        SaveUtil.saveOneMail(mail);
        Announce.Toast(Names.Toast, ToastSeconds);
    }

    private void BeginNext(string nextEventJson)
    {
        _settled = "";
        Init(nextEventJson);
    }
}
