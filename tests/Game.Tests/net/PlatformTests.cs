/*
 * Checks where the game meets the platform: the account file of the desktop version, login through
 * the SDK or an app store, adverts, and the signing of cloud calls. The account tests work in a
 * temporary folder with Preferences that have no path, and call DesktopAccount.Load repeatedly to
 * see which account wins. The others create a TestGame where callbacks need frames, and set static
 * hooks and keys that they put back at the end.
 */
using Engine;

namespace EmberWilds.Tests;

public class PlatformTests
{
    [Theory]
    [InlineData("nothing")]
    [InlineData("lost")]
    [InlineData("cut")]
    [InlineData("changed")]
    [InlineData("unreadable")]
    public void The_players_account_stays_the_same_whatever_happens_to_its_file(string damage)
    {
        string folder = Directory.CreateTempSubdirectory("account-").FullName,
            file = Path.Combine(folder, "account.txt");
        using var save = new Preferences(path: null);
        // The first Load creates the account and puts it both in the file and in the save, so
        // either can restore the other.
        var account = DesktopAccount.Load(folder, save);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        string text = File.ReadAllText(file);
        // Forty characters of a file like the one written further down, with an id of 12 and a
        // secret of 64, keep the id, the line break and 27 characters of the secret.
        if (damage == "cut")
            File.WriteAllText(file, text[..40]);
        else if (damage == "changed")
            File.WriteAllText(file, text[..^20] + (text[^20] == '1' ? '2' : '1') + text[^19..]);
        else if (damage != "nothing")
            File.Delete(file);
        // A folder with the file's name makes both reading and writing the file fail.
        if (damage == "unreadable")
            Directory.CreateDirectory(file);
        Assert.Equal(account, DesktopAccount.Load(folder, save));
        // Loads a second time, because the first Load may have repaired the file and must not have
        // written another account.
        Assert.Equal(account, DesktopAccount.Load(folder, save));
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(35, true)]
    [InlineData(1, false)]
    public void A_copied_save_brings_its_own_account_unless_its_player_has_just_begun(int level, bool isOfSave)
    {
        string folder = Directory.CreateTempSubdirectory("account-").FullName;
        using Preferences tried = new(path: null),
            copied = new(path: null);
        // Makes two different accounts: one kept in the folder and one known to the copied save
        // alone, since that Load gets no folder.
        var ofFolder = DesktopAccount.Load(folder, tried);
        var ofSave = DesktopAccount.Load(folder: null, copied);
        copied.Set("zd3_7@Player_cur_exp", "5");
        // The level stands before the '|'. At 35 the save's account wins and the folder's file is
        // renamed to account.txt. plus its id; at 1 the folder's account stays and nothing is
        // renamed.
        copied.Set("zd3_7@Player_Level_TalentPoint_QKey", $"{level}|0");
        Assert.Equal(isOfSave ? ofSave : ofFolder, DesktopAccount.Load(folder, copied));
        Assert.Equal(isOfSave, File.Exists(Path.Combine(folder, $"account.txt.{ofFolder.Id}")));
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// When an account is replaced, its file is kept, with the account's id at the end of the file's name. If a stranger could choose the id,
    /// the renamed file could take the place of any file of the player.
    /// </summary>
    [Fact]
    public void A_forged_account_file_is_ignored()
    {
        string folder = Directory.CreateTempSubdirectory("account-").FullName,
            save = Path.Combine(folder, "save");
        // With the forged id, the name for the replaced file becomes
        // save/account.txt./../../started, which leads to "started" in the outer folder. This
        // directory makes such a path walkable.
        Directory.CreateDirectory(Path.Combine(save, "account.txt."));
        File.WriteAllText(Path.Combine(save, "account.txt"), $"/../../started\n{new string('a', 64)}\n");
        using var grown = new Preferences(path: null);
        // A level of 35 makes the save's account win, which is the case in which a file would be
        // renamed.
        grown.Set("zd3_7@Player_cur_exp", "5");
        grown.Set("zd3_7@Player_Level_TalentPoint_QKey", "35|0");
        var account = DesktopAccount.Load(folder: null, grown);
        Assert.Equal(account, DesktopAccount.Load(save, grown));
        Assert.False(File.Exists(Path.Combine(folder, "started")));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_account_is_added_to_a_save_of_an_older_version()
    {
        string folder = Directory.CreateTempSubdirectory("account-").FullName;
        using var save = new Preferences(path: null);
        string secret = new('a', 64);
        File.WriteAllText(Path.Combine(folder, "account.txt"), $"0123456789ab\n{secret}\n");
        // This Load also copies the account from the file into the save, so the last Load finds it
        // there after the folder is gone.
        Assert.Equal(new("0123456789ab", secret), DesktopAccount.Load(folder, save));
        Directory.Delete(folder, recursive: true);
        Assert.Equal(new("0123456789ab", secret), DesktopAccount.Load(folder: null, save));
    }

    [Fact]
    public void The_platform_answers_on_a_later_frame()
    {
        using var game = new TestGame();
        VornSdk.Instance.ExecuteSDK("Login", param: "");
        // The login must not finish inside ExecuteSDK: the id is still empty here and is set
        // during the frames below.
        Assert.Equal("", Registry.PlatformAccountId);
        for (int i = 0; i < 3; i++)
            game.World.Frame(0.1f);
        Assert.NotEqual("", Registry.PlatformAccountId);
        Assert.Equal(33, Registry.playerAge);
        // Init gives back the one existing callback object, the same that sits in the scene under
        // the name "VornSdk".
        Assert.Same(VornSdkCallBack.Init(), game.World.Scenes.Find("VornSdk")!.Components.Single());
    }

    [Fact]
    public void An_app_store_can_log_the_player_in_like_the_platform()
    {
        using var game = new TestGame();
        var store = UGSDKCallback.InitCallback();
        // The store sends userID as a number; it ends up as the text "7" in both id fields.
        store.OnLoginSuc("""{"userID":7,"token":"t","age":18,"needRealName":"0"}""");
        Assert.Equivalent(
            new
            {
                PlatformAccountId = "7",
                PlatformUserId = "7",
                PlatformToken = "t",
                playerAge = 18,
            },
            new
            {
                Registry.PlatformAccountId,
                Registry.PlatformUserId,
                Registry.PlatformToken,
                Registry.playerAge,
            }
        );
        // Unreadable results must neither throw nor wipe out the login that came before.
        store.OnLoginSuc("no json");
        store.OnPayResult("no json");
        Assert.Equal("7", Registry.PlatformAccountId);
        Assert.Throws<NotSupportedException>(UGSDKInterface.Instance.Login);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void An_advert_pays_only_after_it_was_watched(bool isWatched, bool isPaid)
    {
        using var game = new TestGame();
        var paid = new List<bool>();
        MobileAdsTool.adplayer = new ADPlayer { canLoadAd = true, OnCustomAdGetReward = paid.Add };
        MobileAdsTool.Load(adId: "1", "television");
        // The game's clock stands still, yet the reward has to arrive on later frames.
        game.World.Clock.Scale = 0;
        if (isWatched)
            MobileAdsTool.OnRewarded();
        MobileAdsTool.Close();
        Assert.Empty(paid);
        for (int i = 0; i < 4; i++)
            game.World.Frame(0.1f);
        // The callback runs exactly once in either case; an advert closed too early reports false
        // instead of staying silent.
        Assert.Equal([isPaid], paid);
        MobileAdsTool.adplayer = null;
    }

    [Fact]
    public void Calls_of_cloud_functions_are_signed()
    {
        // An example from RFC 4231
        Assert.Equal(
            "W9zBRr9gdU5qBCQmCJV1x1oAPwidJzmDnexYuWTsOEM=",
            SignHelper.Sign(signKey: "Jefe", text: "what do ya want for nothing?", SignHelper.SIGN_SHA256)
        );
        // An unknown signature method gives an empty text, not an exception.
        Assert.Equal("", SignHelper.Sign(signKey: "a", text: "b", SignatureMethod: "other"));
        MyHttpRequest.SecretKey = "key";
        // Nonce and seconds are passed in so that the signature can be repeated.
        var form = MyHttpRequest.SignedForm("f", jsonData: "", nonce: 7, seconds: 5);
        MyHttpRequest.SecretKey = "";
        Assert.DoesNotContain(form, field => field.Key == "ClientContext");
        // The signed text is "POST/?" followed by the fields in alphabetical order. The signature
        // isn't part of it and is added as the last field of the form.
        string text =
            "POST/?Action=Invoke&FunctionName=f&Nonce=7&Region=ap-guangzhou&SecretId=&SignatureMethod=HmacSHA256&Timestamp=5&Version=2018-04-16";
        Assert.Equal(SignHelper.Sign(signKey: "key", text, SignHelper.SIGN_SHA256), form[^1].Value);
    }
}
