/*
 * Starts the whole game against a real GameServer and follows it from the boot scene to the title
 * and into play. InitializeAsync prepares a temporary folder with the content, a key for patches
 * and the server's database, and loads the boot scene. A test may then still change the server or
 * offer a patch before RunUntil runs the first frames. Offer, Patch and Signature build a patch,
 * publish it on a small web server and put up a game server that announces it. A start that goes
 * wrong shows as IsInTrouble, and a good one as IsTitleReady.
 */
using System.IO.Compression;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using EmberWilds.Server;
using EmberWilds.Wire;
using Engine;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace EmberWilds.Tests;

public sealed partial class StartTests : IAsyncLifetime
{
    /// <summary>
    /// Holds the content, the databases, the patch and its signature, and is deleted as a whole
    /// after the test.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("start-").FullName;
    /// <summary>
    /// The private half signs patches in Signature; the public half is written into the content,
    /// where the game finds it.
    /// </summary>
    private readonly ECDsa _publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private TestGame _game;
    private GameServer _server;

    /// <summary>The web server from which games fetch the patch.</summary>
    private WebApplication? _pages;

    /// <summary>
    /// Null before the title is there and again after the player has entered, so read it only in
    /// between.
    /// </summary>
    private static MainGame_1 Title => Registry.TitleScene!;
    private static V_CheckResourceUpdate Screen => V_CheckResourceUpdate.Instance!;

    public async Task InitializeAsync()
    {
        string content = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        // Links instead of copies: the folder shows the installed files and can still get a key
        // file of its own.
        foreach (string entry in Directory.EnumerateFileSystemEntries(TestGame.Content))
            File.CreateSymbolicLink(Path.Combine(content, Path.GetFileName(entry)), entry);
        File.WriteAllText(
            Path.Combine(content, UpdateArchive.KeyFile),
            _publisher.ExportSubjectPublicKeyInfoPem()
        );
        _game = new TestGame(keepsSave: true, content: content);
        _server = await Serve(new());
        // Loads the scene without running a frame, which leaves tests the time to change the
        // address or the files.
        Begin(_server.Address);
    }

    /// <summary>Starts a server without news.</summary>
    private Task<GameServer> Serve(ServerSettings settings) =>
        GameServer.Start(
            new ServerSetup(AESEncryption.Keys, Path.Combine(_folder, "server.db"))
            {
                Settings = settings with { News = [] },
            }
        );

    public async Task DisposeAsync()
    {
        // The game goes first because it talks to the servers, and the folder last because they
        // keep and serve files in it.
        _game.Dispose();
        await _server.DisposeAsync();
        if (_pages != null)
            await _pages.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    private void Begin(string server)
    {
        Deployment.GeneralServer = server;
        _game.World.Scenes.Load("0_BootScene");
    }

    /// <summary>
    /// Looks at the condition before each frame, so one that already holds runs none. After 3000
    /// frames the test fails with the texts then on the screen, which tell where the start got
    /// stuck.
    /// </summary>
    private void RunUntil(Func<bool> isThere)
    {
        for (int frames = 0; !isThere(); frames++)
        {
            Assert.True(
                frames < 3000,
                $"nothing happens any more: {V_CheckResourceUpdate.Instance?.lblLoadInfo.Text} {Registry.TitleScene?.loadingTxt.Text}"
            );
            _game.World.Frame(Clock.StepSeconds);
        }
    }

    private void Tap(Button key)
    {
        // Runs at least one frame and then waits while the key's panel counts as just opened. A
        // key that is switched off ends the wait at once.
        do _game.World.Frame(Clock.StepSeconds);
        while (key.IsSwitchedOn && Panel.HasJustOpened(key.Object));
        var area = _game.World.Interface.PixelsOf(key.Object.Find<Widget>()!);
        _game.World.Input.Touch(id: 1, area.Middle);
        // Touch and lift each need a frame of their own for the game to notice them.
        _game.World.Frame(Clock.StepSeconds);
        _game.World.Input.Lift(id: 1);
        _game.World.Frame(Clock.StepSeconds);
    }

    private static bool IsTitleReady() => Registry.TitleScene is { IsReady: true };

    /// <summary>
    /// False as long as the loading screen doesn't exist.
    /// </summary>
    private static bool IsInTrouble() => V_CheckResourceUpdate.Instance is { objErrorPanel.Active: true };

    [Fact]
    public void A_new_player_comes_into_the_game_and_finds_the_server_again()
    {
        RunUntil(IsTitleReady);
        Assert.Equal(
            ("v1.001", "废土1区 点击切换", "1"),
            (Title.versionTxt.Text, Title.mainServerTxt.Text, Title.selectServerId)
        );
        Tap(Title.mainServerBtn);
        Assert.Equal(
            ["废土1-10区"],
            Title.serverStepListJs.Where(s => s.select_shine.Active).Select(s => s.step_name_lbl.Text)
        );
        Title.serverListJs[0].select_this();
        // Choosing a server closes the list, also when it is the one already chosen.
        Assert.False(Title.uiServerMain.Active);

        Tap(Title.EnterKey);
        RunUntil(() => Entrance.HasArrived);
        Assert.Equal((1, false), (Registry.Player.curLevel, Registry.isNewPlayer));
        Assert.StartsWith(Consts.const_localstorge_key, Registry.SavePrefix);
        string account = Registry.PlatformAccountId;

        _game.Restart();
        Begin(_server.Address);
        RunUntil(IsTitleReady);
        // After the restart the same account is back, and the server knows its one role in zone 1.
        Assert.Equal((account, "1"), (Registry.PlatformAccountId, Assert.Single(Title.RolesOnServers).zoneid));
    }

    [Fact]
    public void The_game_finishes_loading_while_the_player_looks_at_another_window()
    {
        // Runs frames until the world no longer asks to be kept going. No other condition is
        // checked, so the asserts after it show that loading was finished by then.
        void LookElsewhere() => RunUntil(() => !_game.World.KeepsWaiting());

        LookElsewhere();
        Assert.True(IsTitleReady());
        Tap(Title.EnterKey);
        LookElsewhere();
        Assert.Contains(_game.World.Scenes.Loaded, scene => scene.Ground != null);
    }

    [Fact]
    public void Without_a_server_the_player_reads_why_and_can_try_again()
    {
        Deployment.GeneralServer = TestGame.NobodyListens;
        RunUntil(IsInTrouble);
        Assert.Equal("通信失败，请确保网络通畅", Screen.lblErrorInfo.Text);
        // The tests set GeneralServer before a start and ServerInPlay once the game is running.
        Build_Set.ServerInPlay = _server.Address;
        Tap(Screen.btnOK);
        RunUntil(IsTitleReady);
    }

    /// <summary>
    /// The certificate is valid for two days from the given one. With -1 that is yesterday to
    /// tomorrow, so the date is right but nobody vouches for the certificate; with 1 it begins
    /// tomorrow.
    /// </summary>
    [Theory]
    [InlineData(-1, "这台电脑不信任服务器的证书，请联系房主")]
    [InlineData(1, "这台电脑的时间是")] // the certificate is valid only from tomorrow on, so the machine's clock is behind
    public async Task A_player_who_meets_an_invalid_certificate_reads_why(int madeInDays, string told)
    {
        using var secret = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var certificate = new CertificateRequest(
            "CN=localhost",
            secret,
            HashAlgorithmName.SHA256
        ).CreateSelfSigned(
            DateTimeOffset.UtcNow.AddDays(madeInDays),
            DateTimeOffset.UtcNow.AddDays(madeInDays + 2)
        );
        // Port 0 lets the system choose a free port, which is read back from LocalEndpoint.
        using var host = new TcpListener(IPAddress.Loopback, 0);
        host.Start();
        // The server's half of the handshake runs beside the test, since the frames below occupy
        // this thread.
        var greeting = Task.Run(async () =>
        {
            using var line = new SslStream((await host.AcceptTcpClientAsync()).GetStream());
            await line.AuthenticateAsServerAsync(certificate);
        });
        Deployment.GeneralServer = $"https://localhost:{((IPEndPoint)host.LocalEndpoint).Port}/";
        RunUntil(IsInTrouble);
        Assert.StartsWith(told, Screen.lblErrorInfo.Text);
        // WhenAny waits for the handshake to end but doesn't throw its error, which is expected
        // when the game refuses the certificate. The listener and the certificate stay alive until
        // then.
        await Task.WhenAny(greeting);
    }

    [Fact]
    public async Task A_player_with_other_keys_than_the_server_reads_which_file_he_needs()
    {
        // Newly made keys differ from those of the game, so the two can't understand each other.
        var setup = new ServerSetup(WireKeys.Make(), Path.Combine(_folder, "other.db"));
        await using var other = await GameServer.Start(setup);
        Deployment.GeneralServer = other.Address;
        RunUntil(IsInTrouble);
        Assert.Contains(WireKeys.FileName, Screen.lblErrorInfo.Text);
    }

    [Fact]
    public void A_button_lets_the_player_log_in_again_when_the_title_has_lost_the_server()
    {
        RunUntil(IsTitleReady);
        Build_Set.ServerInPlay = TestGame.NobodyListens;
        Tap(Title.EnterKey);
        // A failed entry brings the button back and leaves the player on the title.
        RunUntil(() => Title.EnterKey.Object.Active);
        Assert.Equal("连接失败，请稍后再试", Title.loadingTxt.Text);

        Title.EnterKey.Object.Active = false;
        // With one login left, a single failure uses up the last and brings out the login button.
        // The message then ends in a full stop, unlike the one before.
        Title.LoginsLeft = 1;
        Title.aLoginNow();
        RunUntil(() => Title.sdk_login_btn.Object.Active);
        Assert.Equal((0, "连接失败，请稍后再试。"), (Title.LoginsLeft, Title.loadingTxt.Text));
        Build_Set.ServerInPlay = _server.Address;
        Tap(Title.sdk_login_btn);
        RunUntil(IsTitleReady);
    }

    [Fact]
    public void A_newer_save_from_another_machine_is_downloaded_before_the_player_enters()
    {
        RunUntil(IsTitleReady);
        Tap(Title.EnterKey);
        RunUntil(() => Registry.TitleScene == null);
        Registry.Player.curLevel = 12;
        SaveUtil.savePlayerLevel();
        SaveUtil.savePlayerExp(5000);
        // The level goes to the server's list of roles separately from the save that the next line
        // uploads.
        MyHttpUtil.SendProfile("level", "12");
        MyHttpUtil.UploadSave(isByHand: true);
        _game.Run(0.1f);
        // With the local save gone, the copy on the server is the newer one after the restart.
        LoseSave();
        StartAgain();
        Tap(Title.EnterKey);
        // The button shows the tip instead of entering, because entering now would begin without
        // the downloaded save.
        Assert.True(Title.MustDownloadTip.Object.Active);
        Tap(Title.mainServerBtn);
        Title.serverListJs[0].select_this();
        Assert.False(Title.MustDownloadTip.Object.Active);

        Tap(Title.uiPauseSaveBtn);
        RunUntil(() => Title.uiSaveMain.Active);
        // One upload was made, so the first slot is filled and the second hidden.
        Assert.Equal(("角色等级:12", false), (Title.uiDataLevelArr[0].Text, Title.uiDataArr[1].Active));
        Tap(Title.update_data_btn);
        Assert.Equal("本机没有可以上传的存档", Title.downloadingTxt.Text);
        Tap(Title.uiDownloadBtnArr[0]);
        Tap(Title.twiceOkBtn);
        Assert.Equal("请再次确认是否下载存档？", Title.twiceOkTxt.Text);
        Tap(Title.twiceOkBtn);
        RunUntil(() => Title.downloadingTxt.Text == "下载成功！请关闭窗口进入游戏");
        // The one download that the player had is used up.
        Assert.Equal(0, Registry.CloudDownloadsLeft);

        _game.World.Input.Press(Key.Escape);
        _game.World.Frame(Clock.StepSeconds);
        Assert.False(Title.uiSaveMain.Active);
        Tap(Title.EnterKey);
        RunUntil(() => Registry.TitleScene == null);
        Assert.Equal(12, Registry.Player.curLevel);
    }

    [Fact]
    public async Task A_closed_server_says_why_and_can_be_asked_again()
    {
        RunUntil(IsTitleReady);
        // Disposed before the next server starts, because both open the same database.
        await _server.DisposeAsync();
        _server = await Serve(new() { Maintenance = "今晚维护" });
        Build_Set.ServerInPlay = _server.Address;
        Title.aLoginNow();
        RunUntil(() => Title.sdk_login_btn.Object.Active);
        Assert.Equal(("今晚维护", false), (Title.loadingTxt.Text, Title.uiLoadingAnim.Active));

        await _server.DisposeAsync();
        _server = await Serve(new());
        Build_Set.ServerInPlay = _server.Address;
        Tap(Title.sdk_login_btn);
        RunUntil(IsTitleReady);
        Assert.True(Title.mainServerBtn.Object.Active);
    }

    /// <summary>
    /// Writes the archive and its signature side by side and serves them. An archive that isn't to
    /// count as signed gets the signature of the single byte 1, made with the right key. Call it
    /// before the first frame, since it also replaces the game server.
    /// </summary>
    private async Task Offer(byte[] archive, bool isSigned = true, string query = "")
    {
        string file = Path.Combine(_folder, "patch.zip");
        File.WriteAllBytes(file, archive);
        File.WriteAllBytes(file + PatchSeal.Ending, Signature(isSigned ? archive : [1]));
        _pages = WebApplication.CreateSlimBuilder().Build();
        _pages.Urls.Add("http://127.0.0.1:0");
        _pages.MapGet("/{name}", (string name) => Results.File(Path.Combine(_folder, name)));
        await _pages.StartAsync();
        // The address has its real port only after StartAsync, because port 0 was asked for.
        await OfferAt($"{_pages.Urls.Single()}/patch.zip{query}");
    }

    private async Task OfferAt(string address)
    {
        await _server.DisposeAsync();
        // The server announces 1.2 whatever version stands in the archive itself.
        _server = await Serve(new() { Patch = new(Version: 1.2, address) });
        Deployment.GeneralServer = _server.Address;
    }

    /// <summary>
    /// The signature is a DER sequence, not .NET's default of two joined numbers, so the checking
    /// side has to use the same format.
    /// </summary>
    private byte[] Signature(byte[] archive) =>
        _publisher.SignData(archive, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);

    /// <summary>
    /// Builds the archive in memory: the version, the script in a bundle, further files if wanted,
    /// and a list with a line for each of these. The list parameter turns a name and its MD5 sum
    /// into a line, so tests can write wrong or unusual ones.
    /// </summary>
    private static byte[] Patch(
        string version,
        string script,
        (string Name, string Text)[]? more = null,
        Func<string, string, string>? list = null,
        bool isScriptHurt = false
    )
    {
        string bundle = Path.GetTempFileName();
        AssetBundle.Save(bundle, [TextAsset.From("main.lua", script)]);
        var files = new Dictionary<string, byte[]>
        {
            ["Version.txt"] = Encoding.UTF8.GetBytes(version),
            // This folder is called Android on every platform
            ["AssetBundles/Android/lua/main"] = File.ReadAllBytes(bundle),
        };
        File.Delete(bundle);
        // Damaged before the sums are taken, so the list and the signature still fit and the fault
        // shows only when the script is read.
        if (isScriptHurt)
            Hurt(files["AssetBundles/Android/lua/main"]);
        foreach (var (name, text) in more ?? [])
            files[name] = Encoding.UTF8.GetBytes(text);
        list ??= (name, sum) => $"{name}@{sum}";
        // The lines are put together before the list is added to files, so it doesn't name itself.
        files["UpdateFilesList.txt"] = Encoding.UTF8.GetBytes(
            string.Concat(files.Select(f => list(f.Key, Md5.GetMd5(f.Value)) + "\n"))
        );
        var zip = new MemoryStream();
        // ZipArchive writes its directory when it is disposed, so that must happen before ToArray.
        // An entry's stream also has to be closed before the next entry is created.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, bytes) in files)
                using (var entry = archive.CreateEntry(name).Open())
                    entry.Write(bytes);
        return zip.ToArray();
    }

    /// <summary>Makes the first file of a zip archive unreadable.</summary>
    private static byte[] Hurt(byte[] archive)
    {
        // A zip archive begins with the marker of its first entry, four bytes long. Clearing it
        // leaves the directory at the end intact. The given array itself is changed, so the result
        // may be ignored.
        archive.AsSpan(0, 4).Clear();
        return archive;
    }

    /// <summary>
    /// Init keeps what the game tells it about the start in a global. The call of getExp inside the
    /// replacement reaches the built-in method, so 4 becomes 8 and isn't doubled again. OnLoginOk
    /// has to be called, or the game waits for the scripts.
    /// </summary>
    private const string DoubleExperience = """
        function Init(start) version = start end
        function Main()
            replace('PlayerObj.getExp', function(self, number, level, isBoss, kind) return self:getExp(number * 2, level, isBoss, kind) end)
            XLuaManager.Instance:OnLoginOk()
        end
        """;

    [Fact]
    public async Task A_signed_patch_brings_a_script_that_changes_a_rule_of_the_running_game()
    {
        // The additional file has a name that leads out of the patch's folder; the patch is taken
        // all the same, but the file must not appear there.
        await Offer(Patch(version: "1.2", DoubleExperience, [("../outside.txt", "out")]));
        RunUntil(IsTitleReady);
        Assert.Equal("v1.2", Title.versionTxt.Text);
        Assert.Equal(
            """{"version":"1.2","platform":"Android","packageVersion":"1.001"}""",
            XLuaManager.Instance!.luaEnv!.Run("return version")[0]
        );
        Assert.False(File.Exists(Path.Combine(PathUtils.PersistentDataPath, "..", "outside.txt")));

        Tap(Title.EnterKey);
        RunUntil(() => Registry.TitleScene == null);
        var player = Registry.Player;
        long doubled = Gain(player);
        // nil takes the replacement away, so the next gain is the plain one.
        XLuaManager.Instance.SafeDoString("replace('PlayerObj.getExp', nil)", chunkName: "test");
        Assert.Equal(doubled, 2 * Gain(player));
    }

    /// <summary>
    /// Really gives the player the experience, so a second call starts from a higher total; just
    /// the difference counts.
    /// </summary>
    private static long Gain(PlayerObj player)
    {
        long before = player.TotalExperience;
        player.getExp(number: 4, monsterLevel: 1, isBigBoss: false, ExperienceFrom.Kill);
        return player.TotalExperience - before;
    }

    [Fact]
    public async Task The_game_starts_without_a_patch_if_one_of_its_files_was_changed()
    {
        await Offer(Patch(version: "1.2", DoubleExperience));
        RunUntil(IsTitleReady);
        // The sum of the script no longer matches the list that was installed with it.
        File.AppendAllText(PathUtils.GetRawPersistentDataPath("AssetBundles/Android/lua/main"), "changed");
        string folder = PathUtils.PersistentDataPath;
        _game.Restart();
        await _server.DisposeAsync();
        // This server offers no patch, so the start can't simply fetch it again.
        _server = await Serve(new());
        Begin(_server.Address);
        RunUntil(IsTitleReady);
        Assert.Equal(("v1.001", false), (Title.versionTxt.Text, Directory.Exists(folder)));
    }

    [Fact]
    public async Task A_patch_that_somebody_else_has_made_is_refused()
    {
        await Offer(Patch(version: "1.2", DoubleExperience), isSigned: false);
        RunUntil(IsInTrouble);
        Assert.Equal(
            ("更新内容校验失败，请稍后重试", false),
            (Screen.lblErrorInfo.Text, Directory.Exists(PathUtils.PersistentDataPath))
        );
        Tap(Screen.btnOK); // after the second failure the player comes in without the patch
        RunUntil(IsTitleReady);
        Assert.Equal("v1.001", Title.versionTxt.Text);
        // One error for the first try, one for the try after the button, and then the notice that
        // the game goes on.
        _game.ExpectError("isn't signed");
        _game.ExpectError("isn't signed");
        _game.ExpectError("goes on without it");
    }

    [Theory]
    [InlineData(TestGame.NobodyListens + "patch.zip", true)]
    [InlineData("file:///dev/zero", false)]
    public async Task A_patch_that_nobody_can_fetch_keeps_no_player_out(string address, bool isTriedAgain)
    {
        await OfferAt(address);
        if (isTriedAgain)
        {
            RunUntil(IsInTrouble);
            Tap(Screen.btnOK);
        }
        RunUntil(IsTitleReady);
        // The address that nobody answers fails twice and needs the button. The file address is
        // passed over without an error or a second try.
        foreach (string fault in isTriedAgain ? new[] { "patch: ", "patch: ", "goes on without it" } : [])
            _game.ExpectError(fault);
        Assert.Equal("v1.001", Title.versionTxt.Text);
    }

    /// <summary>
    /// Covers sums in capitals, a byte order mark before the version, and a query in the address.
    /// The signature lies at the archive's name plus an ending, so the game has to put the ending
    /// before the query.
    /// </summary>
    [Theory]
    [InlineData("1.2", true, "")]
    [InlineData("\uFEFF1.2", false, "")]
    [InlineData("1.2", false, "?token=a.b")]
    public async Task A_patch_is_taken_whatever_tools_have_made_it(
        string version,
        bool isUpperCase,
        string query
    )
    {
        // Patch adds the line feed, so the lines end as on Windows.
        string Line(string name, string sum) => $"{name}@{(isUpperCase ? sum.ToUpperInvariant() : sum)}\r";
        await Offer(Patch(version, DoubleExperience, list: Line), query: query);
        RunUntil(IsTitleReady);
        Assert.Equal("v1.2", Title.versionTxt.Text);
    }

    /// <summary>
    /// The first form gives a wrong sum, the second names files that the archive doesn't have.
    /// </summary>
    [Theory]
    [InlineData("{0}@0123")]
    [InlineData("{0}.gone@{1}")]
    public async Task A_patch_that_differs_from_its_list_is_refused(string line)
    {
        await Offer(
            Patch(version: "1.2", DoubleExperience, list: (name, sum) => string.Format(line, name, sum))
        );
        RunUntil(IsInTrouble);
        _game.ExpectError("isn't what its list says");
        Assert.False(Directory.Exists(PathUtils.PersistentDataPath));
    }

    [Theory]
    [InlineData(DoubleExperience, true)]
    [InlineData("-- no Init", false)]
    public async Task Layouts_and_tables_of_a_patch_are_used_only_if_its_script_works(
        string script,
        bool holds
    )
    {
        // Takes an installed file and changes one text in it, so the rest of the layout or table
        // stays valid.
        static (string, string) Changed(string file, string from, string to) =>
            (file, File.ReadAllText(Path.Combine(TestGame.Content, file)).Replace(from, to));
        try
        {
            await Offer(
                Patch(
                    version: "1.2",
                    script,
                    [
                        Changed("ui/title.xml", "EMBERWILDS", "PATCHED"),
                        Changed("data/Core.csv", "core_group_1,", "patched,"),
                    ]
                )
            );
            if (!holds)
            {
                // Without Init the script is refused, and the layout and the table that came with
                // it must go too.
                RunUntil(IsInTrouble);
                _game.ExpectError("no function Init");
                Tap(Screen.btnOK);
            }
            RunUntil(IsTitleReady);
            Assert.Equal(holds, _game.World.Interface.Root.AllBelow<Label>().Any(l => l.Text == "PATCHED"));
            Assert.Equal(holds, GdeRootUtil.CoreRoot.ContainsKey("patched"));
        }
        finally
        {
            // The tables are static and would carry the patched row into other tests, so they are
            // read again even if an assert has failed.
            _game.World.UsePatch(folder: null);
            GdeRootUtil.init();
        }
    }

    /// <summary>
    /// Each file is listed and signed as it stands, so the fault comes out only when the game uses
    /// it. The third text must occur in the error, so that the message names the culprit.
    /// </summary>
    [Theory]
    [InlineData(PicturePack.FileName, "no pictures", "is no picture pack")]
    [InlineData("ui/shop.xml", "<Window id=\"shop\"><La", "shop.xml")]
    [InlineData(
        "ui/shop.xml",
        "<Window id=\"shop\" component=\"V_Of_Tomorrow\"/>",
        "is no component of the game"
    )]
    [InlineData("ui/shop.xml", "<Window id=\"shop\" owner=\"V_Of_Tomorrow\"/>", "is no component of the game")]
    [InlineData("ui/index.txt", "of_tomorrow x", "of_tomorrow.xml")]
    [InlineData("prefabs/props/crate.xml", "<obj>", "crate.xml")]
    public async Task A_signed_patch_with_a_broken_file_doesnt_hold_up_the_start(
        string file,
        string text,
        string fault
    )
    {
        await Offer(Patch(version: "1.2", DoubleExperience, [(file, text)]));
        // No button is tapped here: the game has to drop the patch by itself.
        RunUntil(IsTitleReady);
        _game.ExpectError(fault);
        Assert.Equal("v1.001", Title.versionTxt.Text);
    }

    [Fact]
    public async Task A_signed_patch_with_damaged_headers_says_so()
    {
        // Damaged before Offer signs it, so the signature is right and the failure lies in the
        // unpacking.
        await Offer(Hurt(Patch(version: "1.2", DoubleExperience)));
        RunUntil(IsInTrouble);
        Assert.Equal("更新内容校验失败，请稍后重试", Screen.lblErrorInfo.Text);
        _game.ExpectError("patch: ");
    }

    [Fact]
    public async Task After_a_signed_patch_with_a_damaged_script_the_installed_game_starts()
    {
        await Offer(Patch(version: "1.2", DoubleExperience, isScriptHurt: true));
        RunUntil(IsInTrouble);
        Tap(Screen.btnOK);
        RunUntil(IsTitleReady);
        Assert.Equal("v1.001", Title.versionTxt.Text);
        // One fault leads to the next: the bundle can't be read, so the module is missing, and so
        // there is no Init.
        _game.ExpectError("main.lua in bundle main can't be read");
        _game.ExpectError("module 'main' not found");
        _game.ExpectError("no function Init");
    }

    [Fact]
    public async Task An_old_patch_is_left_out()
    {
        // The server announces 1.2, but the version inside the archive decides, and it equals the
        // installed one.
        await Offer(Patch(version: "1.001", DoubleExperience));
        RunUntil(IsTitleReady);
        Assert.Equal(
            ("v1.001", false),
            (Title.versionTxt.Text, Directory.Exists(PathUtils.PersistentDataPath))
        );
        _game.ExpectError("isn't newer");
    }

    [Fact]
    public async Task A_full_disk_leaves_the_old_files_and_says_so()
    {
        // A plain file where the new files are to go makes the writing fail. Once it is deleted,
        // the same button leads to a full install.
        File.WriteAllText(PathUtils.PersistentDataPath + ".new", "in the way");
        await Offer(Patch(version: "1.2", DoubleExperience));
        RunUntil(IsInTrouble);
        Assert.Equal(
            ("更新内容无法写入，请检查磁盘空间后重试", false),
            (Screen.lblErrorInfo.Text, Directory.Exists(PathUtils.PersistentDataPath))
        );
        _game.ExpectError("patch: ");
        File.Delete(PathUtils.PersistentDataPath + ".new");
        Tap(Screen.btnOK);
        RunUntil(IsTitleReady);
        Assert.Equal("v1.2", Title.versionTxt.Text);
    }

    /// <summary>
    /// The first script fails at once for want of Init. The second loads well but doesn't let the
    /// login go on, which shows only after a wait.
    /// </summary>
    [Theory]
    [InlineData("function Main() end", "no function Init")]
    [InlineData("function Init(start) end function Main() end", "never call OnLoginOk")]
    public async Task Broken_scripts_of_a_patch_are_replaced_by_those_that_came_with_the_game(
        string script,
        string fault
    )
    {
        await Offer(Patch(version: "1.2", script));
        RunUntil(IsInTrouble);
        _game.ExpectError(fault);
        Tap(Screen.btnOK);
        RunUntil(IsTitleReady);
        Assert.Equal(
            ("v1.001", false),
            (Title.versionTxt.Text, Directory.Exists(PathUtils.PersistentDataPath))
        );
    }

    [Theory]
    [InlineData(false, "v1.2")]
    [InlineData(true, "v1.001")]
    public async Task The_game_waits_for_busy_scripts_unless_the_player_goes_on_without_them(
        bool goesOn,
        string version
    )
    {
        await Offer(
            Patch(
                version: "1.2",
                // The script lets the game go on only after 40 seconds
                "function Init() end function Main() Timeline.Plan(40, function() XLuaManager.Instance:OnLoginOk() end) end"
            )
        );
        // The trouble screen comes up before the 40 seconds are over. If the button isn't tapped,
        // the script still finishes and the patch holds.
        RunUntil(IsInTrouble);
        if (goesOn)
            Tap(Screen.btnOK);
        RunUntil(IsTitleReady);
        // The folder stays in both cases, since a slow script isn't a broken one.
        Assert.Equal((version, true), (Title.versionTxt.Text, Directory.Exists(PathUtils.PersistentDataPath)));
    }

    /// <summary>
    /// The login is called at once or by a timer one second later. The error follows in the same
    /// chunk, so the timer planned before it and the global mark have to outlast it.
    /// </summary>
    [Theory]
    [InlineData("XLuaManager.Instance:OnLoginOk()")]
    [InlineData("Timeline.Plan(1, function() XLuaManager.Instance:OnLoginOk() end)")]
    public async Task An_error_ends_only_its_chunk_and_the_patchs_scripts_go_on(string login)
    {
        await Offer(
            Patch(version: "1.2", $"function Init() end function Main() mark = 7 {login} error('broken') end")
        );
        RunUntil(IsTitleReady);
        _game.ExpectError("broken");
        Assert.Equal([7L], XLuaManager.Instance!.luaEnv!.Run("return mark"));
    }
}
