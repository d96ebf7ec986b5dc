/*
 * Gives engine tests a world that they step by hand, one fixed time step per frame. Each instance
 * listens to the static Log.Written event, so parallel runs are switched off: two worlds alive at
 * once would note each other's errors. ExpectError strikes out one error that a test provokes, and
 * Dispose fails the test on whatever is left.
 */
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Engine.Tests;

/// <summary>A small world without window, files or sound. Any error in its log fails the test.</summary>
public sealed class TestWorld : IDisposable
{
    public World World { get; }
    public List<string> Errors { get; } = [];

    public TestWorld(int seed = 1, string content = "")
    {
        World = new World(new WorldSetup(content, seed));
        Log.Written += Note;
    }

    private void Note(Log.Level level, string text)
    {
        if (level == Log.Level.Error)
            Errors.Add(text);
    }

    public void ExpectError(string part)
    {
        int at = Errors.FindIndex(e => e.Contains(part));
        Assert.True(at >= 0, $"no error with \"{part}\" among: {string.Join("\n", Errors)}");
        Errors.RemoveAt(at);
    }

    public SceneObject Make(string name, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var o = parent == null ? World.Scenes.Make(name) : new SceneObject(World, name, parent);
        o.LocalPosition = new(x, y);
        return o;
    }

    public void Run(float seconds)
    {
        // Rounds to whole frames, since the quotient of two floats can fall just below a whole
        // number. With steps of 0.02 s, 0.26 s gives 13 frames.
        for (int frames = (int)MathF.Round(seconds / Clock.StepSeconds); frames > 0; frames--)
            World.Frame(Clock.StepSeconds);
    }

    public void Frame() => World.Frame(Clock.StepSeconds);

    public void Dispose()
    {
        // Listening ends first, so errors logged during the teardown aren't noted. The check comes
        // last, so that the world is released even when it fails.
        Log.Written -= Note;
        World.Dispose();
        Assert.Empty(Errors);
    }
}
