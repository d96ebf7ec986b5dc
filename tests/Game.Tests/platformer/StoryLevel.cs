using System.Numerics;
using ContentBuild.Levels;
using EmberWilds.KorruEngine;
using Engine;

namespace EmberWilds.Tests;

/// <summary>A small level for tests, written in the format of the adventure's levels.</summary>
internal sealed class StoryLevel : IDisposable
{
    private const string Name = KorruSceneManager.LevelPrefix + "story";

    /// <summary>A grid with fewer rows gets empty ones above.</summary>
    public const int LeastHeight = 15;

    private readonly TestGame _game = new();

    public World World => _game.World;
    public KorruActor Duzu => GameManager.Instance.player!;
    public KorruPhysics Body => Duzu.slots.physicsObject!;

    /// <summary>The name of the controller's state.</summary>
    public string State => Duzu.slots.controller!.StateID();
    public Vector2 Feet => Duzu.Position - new Vector2(0, 1);

    /// <param name="grid">One character is one cell, the lowest row lies at 0, and @ is the place at which duzu begins. See docs/adventure.md.</param>
    /// <param name="lines">Further lines of the level, such as <c>&lt;lift sign="1" to="4 0"/&gt;</c>.</param>
    /// <param name="can">What duzu can do, with spaces between, such as "crouch wall".</param>
    public StoryLevel(string grid, string lines = "", string can = "", bool keepsDuzuForNextLevel = false)
    {
        World.Interface.Root.Add(new UILoadRoot());
        if (keepsDuzuForNextLevel)
            // As in a visit from the main game, this object holds duzu and outlasts the level
            World.Scenes.Make("visit").Add(new GameLoadScene());
        World.Scenes.Declare(
            Name,
            TrialLevel.Make(
                $"<level name=\"{Name}\" world=\"yard\" can=\"{can}\"><grid>{grid}</grid>{lines}</level>"
            )
        );
        World.Scenes.Load(Name);
        while (KorruSceneManager.Instance.isLoadingNewScene)
            Run(0.02f);
        Run(0.1f);
    }

    /// <summary>Leaves the level and begins it again, as if an exit led from the level to itself.</summary>
    public void BeginAgain()
    {
        GameManager.Instance.MakePlayersInactive();
        var scenes = KorruSceneManager.Instance;
        scenes.LoadSceneWithFadeOut(
            Name,
            fadeColor: default,
            willStartFreshFade: true,
            willNextSceneFadeIn: true,
            ScreenFade.FadeDuration.Short
        );
        RunUntil(() => !scenes.isLoadingNewScene);
    }

    public T The<T>()
        where T : class => KorruSceneManager.Instance.InLevel<T>().First();

    public void Run(float seconds, float framesASecond = 50)
    {
        for (int frames = (int)MathF.Round(seconds * framesASecond); frames > 0; frames--)
            World.Frame(1 / framesASecond);
    }

    public float RunUntil(Func<bool> isSo, float mostSeconds = 5)
    {
        float begin = World.Clock.Now;
        while (!isSo())
        {
            Assert.True(
                World.Clock.Now - begin < mostSeconds,
                $"not within {mostSeconds} s; duzu is at {Duzu.Position}"
            );
            Run(Clock.StepSeconds);
        }
        return World.Clock.Now - begin;
    }

    public void Hold(Key key) => World.Input.Press(key);

    public void LetGo(Key key) => World.Input.Release(key);

    public void Hold(Key key, float seconds)
    {
        Hold(key);
        Run(seconds);
        LetGo(key);
    }

    public void Dispose() => _game.Dispose();
}
