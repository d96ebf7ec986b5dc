namespace EmberWilds;

/// <summary>Asks for a review in the app store when the player comes by, once for each <see cref="type"/>.</summary>
public class Fire_iOs_Rate : PlayerZone
{
    public int type = 1;

    protected override void PlayerEnters()
    {
        bool mayAsk =
            Registry.DeviceType == Device_Type.ios && !Build_Set.is_qa_test_version && Registry.AsksForReviews;
        if (mayAsk && Util.MarkFirstTime($"rate{type}"))
            VornSdk.Instance.ExecuteSDK("ShowStoreReview", param: "");
    }
}
