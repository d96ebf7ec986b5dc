/*
 * Checks how bundles, assets, scenes and pictures are found, loaded, counted and released. The
 * constructor writes two small bundles to the data folder and a manifest that also lists a missing
 * third one. The tests then load through `AssetManager` by file path or through
 * `AssetBundleManager` by bundle name, and `Holders` shows who still keeps a bundle. The manifest
 * is static, so tests with bundles of their own replace it first. Asynchronous loading moves on
 * only while frames run or `Poll` is called.
 */
using Engine;

namespace EmberWilds.Tests;

public sealed class AssetTests : IDisposable
{
    private readonly TestGame _game = new(keepsSave: true);

    /// <summary>Bundle A needs B. C is listed, but missing.</summary>
    public AssetTests()
    {
        SignedPatches.AreVerified = true;
        // Each line names a bundle and then, after a space, the bundles that it needs.
        AssetBundleManager.AssetBundleManifestObject = new AssetBundleManifest(
            "resources/a_txt resources/b_txt\nresources/b_txt\nresources/c_txt"
        );
        foreach (string name in new[] { "a", "b" })
            AssetBundle.Save(
                $"{AssetBundleUtils.RawPersistentDataPathRoot}resources/{name}_txt",
                [TextAsset.From(name, "text of " + name)]
            );
        _game.World.Scenes.Make("bundles").Add<AssetBundleManager>();
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A bundle that isn't loaded counts as 0, so tests can compare the state before and after
    /// unloading in the same way.
    /// </summary>
    private static int Holders(string name) =>
        (
            AssetBundleManager.GetLoadedAssetBundle($"resources/{name}_txt", out _) as LoadedAssetBundle
        )?.GetReferencedCount() ?? 0;

    [Fact]
    public void A_bundle_and_those_that_it_needs_stay_loaded_until_nobody_uses_it()
    {
        Assert.Equal("text of a", ((TextAsset)AssetManager.LoadAsset("a.txt")!).Text);
        AssetManager.LoadAsset("a.txt");
        AssetBundleManager.Load("resources/a_txt");
        // Loading the same asset twice holds the bundle once, and the direct `Load` adds the
        // second holder. Bundle b has one holder, since a needs it, however often a is held.
        Assert.Equal((2, 1), (Holders("a"), Holders("b")));
        AssetManager.UnloadAsset("a.txt");
        AssetBundleManager.Unload("resources/a_txt");
        Assert.Equal((1, 1), (Holders("a"), Holders("b")));
        AssetManager.UnloadAsset("a.txt");
        // The last user is gone, and letting go of a also releases b, which nobody loaded by name.
        Assert.Equal((0, 0), (Holders("a"), Holders("b")));
    }

    [Fact]
    public void Bundles_loaded_together_all_arrive_or_report_an_error()
    {
        var a = AssetBundleManager.LoadAsync("resources/a_txt")!;
        var c = AssetBundleManager.LoadAsync("resources/c_txt")!;
        // A name that isn't in the manifest gives no operation at all, unlike c, which is listed
        // and fails only while loading.
        Assert.Null(AssetBundleManager.LoadAsync("nobody"));
        Assert.True(((ISystemPoll)a).Poll());
        // Ten frames are the limit, so a loading that never ends shows up as a failed assertion
        // and not as an endless loop.
        for (int i = 0; i < 10 && !(a.isDone && c.isDone); i++)
        {
            _game.World.Frame(Clock.StepSeconds);
            ((ISystemPoll)a).Poll();
            ((ISystemPoll)c).Poll();
        }
        Assert.Equal("text of a", a.assetBundle!.Find("a")!.Text);
        Assert.Equal((1, 1), (Holders("a"), Holders("b")));
        Assert.Equal(AssetBundleException.ErrorCode.Download, c.exception!.code);
        // The error stays available by name even though the caller got no operation that could
        // have carried it.
        AssetBundleManager.GetLoadedAssetBundle("nobody", out var error);
        Assert.Equal(AssetBundleException.ErrorCode.NotInManifest, error!.code);
    }

    [Fact]
    public void A_bundle_that_is_still_loading_can_also_be_loaded_without_waiting()
    {
        AssetBundleManager.LoadAsync("resources/b_txt");
        AssetBundleManager.LoadAsync("resources/b_txt");
        Assert.NotNull(AssetBundleManager.Load("resources/b_txt"));
        // Two loadings that are still under way and one without waiting make three holders, so
        // each call has to be matched by its own unloading.
        Assert.Equal(3, Holders("b"));
    }

    [Fact]
    public void File_paths_are_turned_into_names_of_bundles_and_assets()
    {
        // Names of bundles are in lower case with the dot as an underscore, while the name of an
        // asset keeps its capitals and loses folder and extension.
        Assert.Equal(
            "resources/ui/atlases/common2_png",
            AssetUtils.GetAssetBundleName("UI/Atlases/Common2.png")
        );
        Assert.Equal(
            ("scenes/maps/town_scene", "Town"),
            (AssetUtils.GetSceneBundleName("Maps/Town.scene"), AssetUtils.GetAssetName("Maps/Town.scene"))
        );
        Assert.Equal("a/b/c", PathUtils.Combine("a", "b\\c"));
    }

    [Fact]
    public void A_scene_is_loaded_from_its_bundle_and_a_missing_one_is_reported()
    {
        AssetBundleManager.AssetBundleManifestObject = new AssetBundleManifest("scenes/cave_scene");
        AssetBundle.Save(
            AssetBundleUtils.RawPersistentDataPathRoot + "scenes/cave_scene",
            [TextAsset.From("Cave.scene", "<scene><obj name=\"bat\"/></scene>")]
        );
        AssetManager.LoadScene("Cave.scene", isAdditive: true);
        // The scene is loaded by the call above, but its objects are looked for only after a
        // frame.
        _game.World.Frame(Clock.StepSeconds);
        Assert.NotNull(_game.World.Scenes.Find("bat"));

        var missing = AssetManager.LoadSceneAsync("Nowhere.scene", isAdditive: true);
        for (int i = 0; i < 5; i++)
            _game.World.Frame(Clock.StepSeconds);
        // A failed loading also has to end as done, otherwise whoever waits for `isDone` would
        // wait for ever.
        Assert.Equal((true, "场景 Nowhere 不能被加载！"), (missing.isDone, missing.error));
    }

    /// <summary>
    /// Writes a bundle with a single asset and makes it the only one in the manifest, so the
    /// bundles of the constructor are no longer listed. Both names are derived from the path in the
    /// same way as by the tests above.
    /// </summary>
    private static void Bundle(string uri, byte[] bytes)
    {
        string name = AssetUtils.GetAssetBundleName(uri);
        AssetBundleManager.AssetBundleManifestObject = new AssetBundleManifest(name);
        AssetBundle.Save(
            AssetBundleUtils.RawPersistentDataPathRoot + name,
            [new(AssetUtils.GetAssetName(uri), bytes)]
        );
    }

    /// <summary>
    /// The same path may hold a tree of objects or the markup of a window. Both have to become a
    /// `SceneObject` with the single child "wing".
    /// </summary>
    [Theory]
    [InlineData("<obj><obj name='wing'/></obj>")]
    [InlineData("<Window id='bat' fill='yes'><Panel id='wing' size='10 10'/></Window>")]
    public void Templates_and_windows_come_from_bundles(string source)
    {
        Bundle("Cave/Bat.prefab", System.Text.Encoding.UTF8.GetBytes(source));
        var template = Assert.IsType<SceneObject>(AssetManager.LoadAsset("Cave/Bat.prefab"));
        Assert.Equal("wing", Assert.Single(template.Children).Name);
    }

    [Fact]
    public void Pictures_of_a_bundle_or_a_patch_replace_the_installed_ones()
    {
        const string name = "Res_Texture/item/item_1001";
        var pictures = _game.World.Pictures;
        // The object itself is kept, because taking the patch away has to bring back this very
        // picture and not just an equal one.
        var installed = pictures[name];
        string pack = PathUtils.GetRawPersistentDataPath(PicturePack.FileName);
        PicturePack.Write(pack, [(new Picture(name, 3, 3, pivot: default), [])]);
        _game.World.UsePatch(PathUtils.PersistentDataPath);
        // The replacement is 3 pixels wide, and this width tells it from the installed picture.
        Assert.Equal(3, pictures[name].Width);
        _game.World.UsePatch(folder: null);
        Assert.Same(installed, pictures[name]);

        // The file of the patch serves again as the content of the bundle, so both ways are tested
        // with the same picture.
        Bundle(name + ".png", File.ReadAllBytes(pack));
        var bundled = Assert.Single(AssetManager.LoadAllAssets(name + ".png", typeof(Picture))!);
        // Loading from the bundle must also change what the world shows under that name, so the
        // entry has to be the very object that was returned.
        Assert.Equal((3, bundled), (pictures[name].Width, (object)pictures[name]));
    }
}
