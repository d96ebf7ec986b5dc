/*
 * Prepares a level in one pass during Awake and then destroys its own object. In the first level
 * of an adventure it also makes the objects that last, finds the players and uncovers the screen;
 * later levels find "Singletons" already there and skip this. In each level it seeds the chance,
 * counts the bolts, shows the group for the difficulty and has the players placed.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Prepares a level before anything in it wakes.</summary>
public sealed partial class Setup : Component
{
    private const string Difficult = "AdventureDifficult",
        Simple = "AdventureSimple",
        Singletons = "Singletons",
        UI = "UI",
        Cameras = "Cameras";

    private static GameManager Manager => GameManager.Instance;
    private static KorruSceneManager Scenes => KorruSceneManager.Instance;

    protected override void Awake()
    {
        // Must be asked before MakeLasting, which adds the very object that is looked for.
        bool isFirst = !HasSceneObject(Singletons);
        if (isFirst)
            MakeLasting(Singletons);
        KorruMath.Seed(NumberOf(Scenes.GetCurrentLevel()));
        CountBolts();
        ShowDifficulty();
        // Replaces the choice that SceneLoader made at the exit, so a level with a Setup begins at
        // its checkpoint or spawn point.
        Scenes.playerSpawnType = KorruSceneManager.PlayerSpawnType.SpawnPoint;
        if (isFirst)
        {
            if (!HasSceneObject(UI))
                MakeLasting(UI);
            FindPlayers();
            if (!HasSceneObject(Cameras))
                MakeLasting(
                    Cameras,
                    ProjectSettingsAsset.Instance.korruSettingsData.cameraSettings.camerasObject
                );
        }
        changePlayerPostion();
        if (isFirst)
            Uncover();
        Object.Destroy();
    }

    /// <summary>
    /// Takes what follows the last underscore, "07" in "adventure_07", so a level gets the same
    /// seed each time.
    /// </summary>
    private static int NumberOf(string level) => level.Split('_')[^1].ToWhole();

    private static void Uncover()
    {
        if (Registry.Hud is { } hud)
            // hideLoadingUi would bring back the main game's stick, which must stay away
            hud.LoadingScreen.Active = false;
        var fade = ScreenFade.Instance;
        // Covers the screen at once, so that the short fade below starts from a covered one. In
        // later levels Load does the fading in.
        fade.Fade(ScreenFade.FadeType.Out, ScreenFade.FadeDuration.Immediate, color: default);
        fade.After(
            seconds: 0,
            () => fade.Fade(ScreenFade.FadeType.In, ScreenFade.FadeDuration.Short, color: default)
        );
    }

    // ---- bolts and difficulties

    private static bool IsDifficult => Registry.AdventureMode == Game_Adventure_Type.difficult;

    /// <summary>
    /// Runs before ShowDifficulty, when the difficult group may still be active, so its bolts are
    /// told apart by their parent's name. Two loose bolts of 1 and one of 5 in that group make 7
    /// when difficult, otherwise 2.
    /// </summary>
    private static void CountBolts()
    {
        int all = 0;
        foreach (
            var bolt in Scenes.InLevel<ScorePowerup>().Where(static bolt => bolt.Object.ActiveInHierarchy)
        )
            if (IsDifficult || bolt.Object.Parent?.Name != Difficult)
                all += bolt.amount;
        Registry.BoltsInLevel = all;
        ScoreManager.Instance.SetScore(0);
    }

    private void ShowDifficulty()
    {
        if (Object.Parent?.Child(Difficult) is { } difficult)
            difficult.Active = IsDifficult;
        if (Object.Parent?.Child(Simple) is { } simple)
            simple.Active = !IsDifficult;
    }

    // ---- what stays until the player leaves the adventure

    public static bool HasSceneObject(string childName) =>
        GameLoadScene.Instance is { Exists: true } holder && holder.Object.Child(childName) != null;

    /// <summary>
    /// Does nothing if there is no GameLoadScene.
    /// </summary>
    public static void AddSceneObject(SceneObject newObject, bool isPlayer) =>
        GameLoadScene.Instance?.AddGameSceneGameObject(newObject, isPlayer);

    [TemplateName]
    private static string Lasting([CheckedWith($"{Singletons},{UI},{Cameras}")] string name) =>
        $"System/{name}";

    private void MakeLasting(string name, SceneObject? template = null)
    {
        var made = (template ?? World.Templates.Find(Lasting(name))!).Clone();
        // HasSceneObject searches by this plain name, so without it the next level would make the
        // object again.
        made.Name = name;
        AddSceneObject(made, isPlayer: false);
    }
}
