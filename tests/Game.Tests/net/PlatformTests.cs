namespace EmberWilds.Tests;

public class PlatformTests
{
    [Fact]
    public void An_account_stays_the_same_and_is_its_users_secret()
    {
        string folder = Directory.CreateTempSubdirectory("account-").FullName;
        var account = DesktopAccount.Load(folder);
        Assert.Equal(account, DesktopAccount.Load(folder));
        Assert.NotEqual(account, DesktopAccount.Load(null));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(
                UnixFileMode.UserRead | UnixFileMode.UserWrite,
                File.GetUnixFileMode(Directory.GetFiles(folder).Single())
            );
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_platform_answers_on_a_later_frame()
    {
        using var game = new TestGame();
        VornSdk.Instance.ExecuteSDK("Login", "");
        Assert.Equal("", Registry.sdkId);
        for (int i = 0; i < 3; i++)
            game.World.Frame(0.1f);
        Assert.NotEqual("", Registry.sdkId);
        Assert.Equal(33, Registry.playerAge);
        Assert.Same(VornSdkCallBack.Init(), game.World.Scenes.Find("VornSdk")!.Components.Single());
    }

    [Fact]
    public void A_store_logs_in_like_the_platform()
    {
        using var game = new TestGame();
        var store = UGSDKCallback.InitCallback();
        store.OnLoginSuc("""{"userID":7,"token":"t","age":18,"needRealName":"0"}""");
        Assert.Equal(("7", "7", "t", 18), (Registry.sdkId, Registry.uId, Registry.sdkToken, Registry.playerAge));
        store.OnLoginSuc("no json");
        store.OnPayResult("no json");
        Assert.Equal("7", Registry.sdkId);
        Assert.Throws<NotSupportedException>(UGSDKInterface.Instance.Login);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void An_advert_pays_after_it_was_watched(bool isWatched, bool isPaid)
    {
        using var game = new TestGame();
        var paid = new List<bool>();
        MobileAdsTool.adplayer = new ADPlayer { canLoadAd = true, OnCustomAdGetReward = paid.Add };
        MobileAdsTool.Load("1", "television");
        game.World.Clock.Scale = 0;
        if (isWatched)
            MobileAdsTool.OnRewarded();
        MobileAdsTool.Close();
        Assert.Empty(paid);
        for (int i = 0; i < 4; i++)
            game.World.Frame(0.1f);
        Assert.Equal([isPaid], paid);
        MobileAdsTool.adplayer = null;
    }

    [Fact]
    public void Calls_of_cloud_functions_are_signed()
    {
        Assert.Equal(
            "W9zBRr9gdU5qBCQmCJV1x1oAPwidJzmDnexYuWTsOEM=",
            SignHelper.Sign("Jefe", "what do ya want for nothing?", SignHelper.SIGN_SHA256)
        );
        Assert.Equal("", SignHelper.Sign("a", "b", "other"));
        MyHttpRequest.SecretKey = "key";
        var form = MyHttpRequest.SignedForm("f", "", 7, 5);
        MyHttpRequest.SecretKey = "";
        Assert.DoesNotContain(form, field => field.Key == "ClientContext");
        string text =
            "POST/?Action=Invoke&FunctionName=f&Nonce=7&Region=ap-guangzhou&SecretId=&SignatureMethod=HmacSHA256&Timestamp=5&Version=2018-04-16";
        Assert.Equal(SignHelper.Sign("key", text, SignHelper.SIGN_SHA256), form[^1].Value);
    }
}
