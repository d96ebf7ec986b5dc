namespace ContentBuild;

/// <summary>All steps in the order in which they run: a step may read what those above it wrote.</summary>
public static class Steps
{
    public static readonly IBuildStep[] All =
    [
        new Data.DataStep(),
        new Text.TextStep(),
        new Sound.SoundStep(),
        new Rigs.RigStep(),
        new Interface.InterfaceStep(),
        new Text.FontStep(),
        new Scripts.ScriptStep(),
        new Effects.EffectStep(),
        new Maps.SceneStep(),
        // The last one: it bakes the drawings that those above asked for.
        new Art.PictureStep(),
    ];
}

/// <summary>One kind of content: reads its sources, reports their faults, writes what the game loads.</summary>
public interface IBuildStep
{
    string Name { get; }

    /// <summary>Files and folders below content/ (or absolute paths) whose change makes the step run again.</summary>
    IEnumerable<string> Inputs(Build build);

    /// <summary>Files without which the step runs again even though nothing has changed.</summary>
    IEnumerable<string> Outputs(Build build) => [];

    void Run(Build build);
}
