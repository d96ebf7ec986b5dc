namespace ContentBuild;

/// <summary>All steps in the order in which they run. A step may read what the steps above it have written.</summary>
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
        // This one has to be the last, because it draws the pictures that the other steps have requested
        new Art.PictureStep(),
    ];
}

/// <summary>A step that builds one kind of content: it reads the sources, reports their faults, and writes what the game loads.</summary>
public interface IBuildStep
{
    string Name { get; }

    /// <summary>Files and folders below content/, or absolute paths. When one of them changes, the step runs again.</summary>
    IEnumerable<string> Inputs(Build build);

    /// <summary>Files that the step writes. When one of them is missing, the step runs again even if nothing has changed.</summary>
    IEnumerable<string> Outputs(Build build) => [];

    void Run(Build build);
}
