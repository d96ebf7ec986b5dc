/*
 * Tests what the player can do on the title screen: upload and download copies of his save, log
 * in, and open the legal pages. Many tests begin with OpenTwoCopies, which leaves the server with
 * a copy made by hand at level 5 and an automatic one at level 12, restarts the game and opens the
 * window of copies. The machine's own save is then at level 12 as well. Title is null once the
 * player has entered, so tests that go on using the screen keep it in a variable.
 */
using System.Text.Json;
using Engine;

namespace EmberWilds.Tests;

public sealed partial class StartTests
{
    /// <summary>
    /// Values for login_server_type: after a login for the game the player goes straight in, after
    /// one for the saves the window of copies opens.
    /// </summary>
    private const int ForGame = 1,
        ForSaves = 2;

    private void OpenTwoCopies()
    {
        RunUntil(IsTitleReady);
        Tap(Title.EnterKey);
        RunUntil(() => Registry.TitleScene == null);
        // Level 5 is uploaded by hand and level 12 automatically. The second is saved last and so
        // stays on the machine.
        foreach (var (level, isByHand) in new[] { (5, true), (12, false) })
        {
            Registry.Player.curLevel = level;
            SaveUtil.savePlayerLevel();
            MyHttpUtil.UploadSave(resultCallback: null, isByHand);
            // Lets the upload go out before the next round changes the level.
            _game.Run(0.1f);
        }
        OpenCopies();
    }

    private void OpenCopies()
    {
        StartAgain();
        Tap(Title.uiPauseSaveBtn);
        RunUntil(() => Title.uiSaveMain.Active);
    }

    private void StartAgain()
    {
        _game.Restart();
        // A player left from the earlier run would look like one who has entered; the test of
        // entering during a download relies on null here.
        Registry.Player = null!;
        Begin(_server.Address);
        RunUntil(IsTitleReady);
    }

    private void LoseSave()
    {
        var save = _game.World.Preferences;
        // ToArray takes the keys out first, because the loop deletes from the collection they come
        // from.
        foreach (string key in save.Keys.Where(k => k.Contains(Consts.const_localstorge_key)).ToArray())
            save.Delete(key);
    }

    private void BeginDownload(string kind)
    {
        // Finds the slot by the beginning of its label. An unknown kind gives -1, and the next
        // line then throws.
        int slot = Array.FindIndex(Title.uiDataNameArr, name => name.Text.StartsWith(kind));
        Tap(Title.uiDownloadBtnArr[slot]);
        // The game asks twice before it overwrites the save, so the button is tapped twice.
        Tap(Title.twiceOkBtn);
        Tap(Title.twiceOkBtn);
    }

    [Theory]
    [InlineData("自动备份存档", 12)]
    [InlineData("手动上传存档", 5)]
    public void Each_copy_on_the_server_holds_what_its_label_says(string kind, int level)
    {
        OpenTwoCopies();
        BeginDownload(kind);
        RunUntil(() => Title.downloadingTxt.Text.StartsWith("下载成功"));
        // The machine held level 12 before, so a 5 shows that the copy made by hand has replaced
        // it.
        Assert.Equal((level, false), (SaveUtil.getPlayerLevel(), Title.uiLoadingAnim.Active));
    }

    [Fact]
    public void A_player_who_has_lost_his_save_can_enter_even_if_his_downloads_are_used_up()
    {
        OpenTwoCopies();
        LoseSave();
        // The count is lowered on the server, and the new login in OpenCopies brings it to the
        // title.
        MyHttpUtil.SendProfile("download_last_count", "0");
        _game.Run(0.1f);
        OpenCopies();
        Title.uiSaveCloseBtnClick();
        Tap(Title.EnterKey);
        RunUntil(() => Title.saveChoiceMain.Active);
        Tap(Title.saveChoiceYesBtn);
        RunUntil(() => Registry.TitleScene == null);
        Assert.Equal(12, Registry.Player.curLevel);
    }

    /// <summary>
    /// With the command bd1 the server tells the game to restore the automatic copy, and with bd2 the copy that was saved
    /// by hand.
    /// </summary>
    [Theory]
    [InlineData("bd1", ForGame, 12)]
    [InlineData("bd2", ForGame, 5)]
    [InlineData("bd2", ForSaves, 5)]
    public void A_copy_that_the_server_orders_to_restore_is_loaded_at_the_login(
        string command,
        int purpose,
        int level
    )
    {
        OpenTwoCopies();
        Title.uiSaveCloseBtnClick();
        // Set before the answer is handed over, because the answer is treated according to this
        // purpose.
        Title.login_server_type = purpose;
        // Passes a made-up login answer straight to the callback. It grants one download, and one
        // is still left at the end, so a restore ordered by the server doesn't use up the player's
        // own.
        Title.loginToServerSuccCallBack(
            JsonSerializer.SerializeToElement(
                new
                {
                    versionState = "open",
                    server_command = command,
                    userid = Registry.UserId,
                    zone = Registry.ZoneId,
                    time = ClacUtil.timeToInt(Registry.LastServerTime),
                    saved_at = Title.saveDataArr.Max(copy => copy.updatedat),
                    download_last_count = 1,
                    order_refund_price = 120,
                }
            )
        );
        // This login stops at the window of copies, so the player has to close it and enter
        // himself.
        if (purpose == ForSaves)
        {
            RunUntil(() => Title.uiSaveMain.Active);
            Title.uiSaveCloseBtnClick();
            Tap(Title.EnterKey);
        }
        RunUntil(() => Registry.TitleScene == null);
        Assert.Equal((level, 1), (Registry.Player.curLevel, Registry.CloudDownloadsLeft));
        Assert.Equal(0, SaveUtil.loadAskedRefund()); // the game hasn't asked for the refund yet
    }

    [Fact]
    public void After_an_upload_from_the_title_the_server_still_knows_the_heros_level()
    {
        OpenTwoCopies();
        Tap(Title.update_data_btn);
        _game.Run(0.1f);
        StartAgain();
        Assert.Equal("12", Assert.Single(Title.RolesOnServers).level);
    }

    [Fact]
    public void A_failed_upload_is_reported_to_the_player()
    {
        OpenTwoCopies();
        // The address changes after the login, so it is the upload that fails.
        Build_Set.ServerInPlay = TestGame.NobodyListens;
        Tap(Title.update_data_btn);
        RunUntil(() => Title.downloadingTxt.Text.StartsWith("上传失败"));
    }

    [Fact]
    public void The_player_cannot_enter_while_a_copy_is_being_downloaded()
    {
        OpenTwoCopies();
        BeginDownload("手动上传存档");
        Assert.Equal(("下载中…", true), (Title.downloadingTxt.Text, Title.uiLoadingAnim.Active));
        // Calls the handler directly during the download. Registry.Player has been null since
        // StartAgain and must stay so.
        Title.enter_btn_click();
        _game.Run(0.2f);
        Assert.Null(Registry.Player);
    }

    [Fact]
    public async Task A_refund_waits_until_the_player_has_fetched_his_save()
    {
        OpenTwoCopies();
        string account = $"{Build_Set.channel}_{Registry.PlatformAccountId}";
        // The old server has to let go of server.db before the next one opens it. The file stays
        // the same, so the new server still has the copies.
        await _server.DisposeAsync();
        _server = await Serve(new() { Testers = [new(account, Refund: 120)] });
        OpenCopies();
        BeginDownload("自动备份存档");
        RunUntil(() => Title.downloadingTxt.Text.StartsWith("下载成功"));
        Title.uiSaveCloseBtnClick();
        Tap(Title.EnterKey);
        RunUntil(() => Entrance.HasArrived);
        // loadAllMail may give null, which counts as no mail here, and Single then fails the test.
        var refund = Assert.Single(SaveUtil.loadAllMail() ?? [], mail => mail.title == "充值返还");
        Assert.Equal((ItemKey.ChargeVoucher, 120), (refund.rewardList[0].Key, refund.rewardList[0].count));
    }

    [Fact]
    public void Late_answers_to_the_title_open_nothing_in_the_game()
    {
        OpenTwoCopies();
        var title = Title;
        // The request goes out just before the title is left, so its answer comes too late.
        // uiOpenNews is then called on the old title by hand.
        MyHttpUtil.AskForSaves(isLoginPage: true, title.getDataArrCallback);
        title.goToNextScene();
        RunUntil(() => Entrance.HasArrived);
        title.uiOpenNews(JsonSerializer.SerializeToElement(new[] { new { title = "late", height = "100" } }));
        Assert.Empty(OpenWindows.curOpenWinList);
    }

    [Fact]
    public void A_copy_that_arrives_after_the_player_has_entered_is_dropped()
    {
        OpenTwoCopies();
        BeginDownload("手动上传存档");
        Title.goToNextScene();
        _game.Run(0.2f);
        // The copy made by hand holds level 5, so 12 shows that it wasn't written over the save.
        Assert.Equal(12, SaveUtil.getPlayerLevel());
    }

    [Fact]
    public void A_downloaded_copy_without_a_player_is_refused_and_the_save_stays()
    {
        OpenTwoCopies();
        using var server = new FakeServer(_game);
        // The reply is well formed but holds just a diary entry and nothing of a player. It is
        // given when Answer is called.
        server.Reply = _ => FakeServer.Ok($"\"bigdata\":\"{Registry.SavePrefix}diary###1\"");
        BeginDownload("自动备份存档");
        server.Answer();
        Assert.StartsWith("下载失败", Title.downloadingTxt.Text);
        Assert.Equal((12, 1), (SaveUtil.getPlayerLevel(), Registry.CloudDownloadsLeft)); // the player still has his one download of the week
        Assert.False(Title.uiLoadingAnim.Active);
    }

    [Fact]
    public void The_login_button_asks_the_platform_who_plays()
    {
        RunUntil(IsTitleReady);
        string account = Registry.PlatformAccountId;
        // Without an account and an enter button the title is in the state of somebody who hasn't
        // logged in.
        Registry.PlatformAccountId = "";
        Title.EnterKey.Object.Active = false;
        Tap(Title.sdk_login_btn);
        RunUntil(IsTitleReady);
        Assert.Equal((account, false), (Registry.PlatformAccountId, Title.isLoginSDK));
    }

    [Fact]
    public void A_button_for_legal_texts_opens_their_page_or_says_why_not()
    {
        var opened = new List<string>();
        // Addresses go into the list instead of a browser.
        WebPage.Browser = opened.Add;
        RunUntil(IsTitleReady);
        Tap(Title.AccountMenuKey);
        Tap(Title.uiPausePrivacyBtn);
        // No page addresses have been read yet, so the player gets a notice and opened stays
        // empty.
        Assert.Equal("页面暂未开放", Title.saveTipTxt.Text);

        string file = Path.Combine(_folder, Deployment.PagesFile);
        File.WriteAllText(file, """{ "LegalPages": "https://example.org/legal" }""");
        Deployment.ReadPageAddresses(_folder);
        Button[] keys =
        [
            Title.uiPausePrivacyBtn,
            Title.uiPauseLicenseBtn,
            Title.uiPausePrivacyCollectionBtn,
            Title.uiPauseThirdpartyCollectionBtn,
            Title.uiPauseChildPrivacyBtn,
        ];
        Array.ForEach(keys, Tap);
        // In the order of the keys above, since the two are compared one by one.
        string[] pages = ["yszc", "yhxy", "grxx", "sdkxx", "etbh"];
        Assert.Equal(pages.Select(page => $"https://example.org/legal/{page}.html"), opened);
        Assert.Contains(opened[^1], Title.saveTipTxt.Text);
    }
}
