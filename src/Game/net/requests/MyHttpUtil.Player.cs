using System.Text.Json.Nodes;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    /// <summary>Reports that the player has come to a certain point of the game.</summary>
    public static void ReportStep(string pointName, string value = "1") => savePoint(pointName, value);

    public static void savePoint(string pointName, string value = "1")
    {
        if (pointName.Contains("tut#", StringComparison.Ordinal) && Registry.Player?.KnowsCamp == true)
            return;
        Ask("user.mark", Fields(("key", pointName), ("value", value)));
    }

    /// <param name="adult">"1" when the player is of age, else "0".</param>
    public static void updateAdultStatus(string adult) =>
        Ask("user.updateAdultStatus", Fields(("adult", adult)));

    /// <param name="news">One of the <see cref="RoleNews"/>.</param>
    public static void sendPlayerInfo(int news)
    {
        var player = Registry.Player;
        VornSdk.Instance.EventReport(
            "SubmitExtraData",
            new JsonObject
            {
                ["dataType"] = news,
                ["serverID"] = Registry.ZoneId,
                ["serverName"] = Registry.ZoneId,
                ["roleID"] = Registry.UserId,
                ["roleName"] = player?.playerName ?? "",
                ["roleLevel"] = Text(player?.curLevel ?? 0),
                ["moneyNum"] = Text(player?.Bag?.goldCount ?? 0),
                ["roleCreateTime"] = ClacUtil.timeToInt(Registry.PlayerFirstDay),
                ["roleLevelUpTime"] = ClacUtil.timeToInt(Registry.ServerNow),
                ["vip"] = "0",
                ["roleGender"] = "0",
            }.ToJsonString()
        );
    }

    public static void TellPlatform(int news) => sendPlayerInfo(news);

    /// <summary>Does nothing. A script can replace it, and then gets each of the <see cref="AdvertSteps"/>.</summary>
    public static void ReportAdLog(string placeId, int status) { }
}
