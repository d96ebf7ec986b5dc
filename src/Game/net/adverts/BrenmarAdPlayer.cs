using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>Adverts that the platform loads and shows.</summary>
public sealed class BrenmarAdPlayer : ADPlayer
{
    public override void Load(string adId, string adName)
    {
        base.Load(adId, adName);
        Registry.PlayingAdvert = adName;
        VornSdk.Instance.ExecuteSDK(getPlugName(), adId);
        World.Current.Clock.Scale = 0;
        canGetReward = false;
    }

    public override void Play() { }

    public void ShowADVideo() { }

    /// <summary>
    /// The platform's name for the kind of advert. On <see cref="Deployment.GeneralServer"/> the adverts come from the
    /// sales channel, on any other server from the publisher.
    /// </summary>
    public string getPlugName() =>
        Build_Set.ServerInPlay.StartsWith(Deployment.GeneralServer, StringComparison.Ordinal)
            ? "ChannelAd"
            : "OfficialAd";

    public string getPlugParam(string placeName) =>
        new JsonObject
        {
            ["adType"] = "1",
            ["userId"] = Registry.PlatformAccountId,
            ["place"] = placeName,
            ["extInfo"] = "",
        }.ToJsonString();
}
