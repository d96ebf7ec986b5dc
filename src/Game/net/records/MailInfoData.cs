using System.Text.Json.Serialization;

namespace EmberWilds;

public partial class MailInfoData
{
    public int id { get; set; }
    public string title { get; set; } = "";
    public string content { get; set; } = "";
    public List<CollectObj> rewardList = [];
    public bool claimed { get; set; }

    /// <summary>The data key of the purchase whose goods this mail hands out again; "" for other mails.</summary>
    public string reOrder { get; set; } = "";

    [JsonIgnore]
    public string RedeliveredPurchase
    {
        get => reOrder;
        set => reOrder = value;
    }

    /// <summary>The address of a page that the mail offers to open; "" for none.</summary>
    public string url { get; set; } = "";

    public string url_title { get; set; } = "";

    /// <summary>The ranking whose reward this mail brings: see <see cref="MailRanking"/>.</summary>
    public int rank_type { get; set; }

    /// <summary>Which <see cref="FunContest"/> the ranking belonged to.</summary>
    public int rank_sub_type { get; set; }

    /// <summary>The number of the season or contest that the ranking was held for; 0 for a mail without one.</summary>
    public int rank_id { get; set; }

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
