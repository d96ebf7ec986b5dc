using System.Text.Json.Serialization;

namespace EmberWilds;

/// <summary>A mail, from the server or from the game itself.</summary>
public partial class MailInfoData
{
    public int id { get; set; }
    public string title { get; set; } = "";
    public string content { get; set; } = "";
    public List<CollectObj> rewardList = [];
    public bool claimed { get; set; }

    /// <summary>Data key of a purchase that is handed out again; "" for other mails.</summary>
    public string reOrder { get; set; } = "";

    /// <summary>The purchase whose goods this mail hands out again; "" for none.</summary>
    [JsonIgnore]
    public string RedeliveredPurchase
    {
        get => reOrder;
        set => reOrder = value;
    }

    /// <summary>A page that the mail offers to open; "" for none.</summary>
    public string url { get; set; } = "";

    public string url_title { get; set; } = "";

    /// <summary>The ranking it pays for: see <see cref="MailRanking"/>.</summary>
    public int rank_type { get; set; }

    /// <summary>Which of the <see cref="FunContest"/>s it was.</summary>
    public int rank_sub_type { get; set; }

    /// <summary>Which holding of the ranking it was; 0 for a mail without one.</summary>
    public int rank_id { get; set; }

    /// <summary>Which holding of the ranking it was; 0 for a mail without one.</summary>
    [JsonIgnore]
    public int RankingPeriod
    {
        get => rank_id;
        set => rank_id = value;
    }

    public MailInfoData() { }

    public MailInfoData(int id, string title, string content, string url = "") =>
        (this.id, this.title, this.content, this.url) = (id, title, content, url);
}
