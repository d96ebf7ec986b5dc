namespace ContentBuild;

/// <summary>All steps in the order in which they run.</summary>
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

/// <summary>A step that builds one kind of content.</summary>
public interface IBuildStep
{
    string Name { get; }

    /// <summary>When one of these files or folders changes, the step runs again.</summary>
    IEnumerable<string> Inputs(Build build);

    /// <summary>When one of these files is missing, the step runs again even if nothing has changed.</summary>
    IEnumerable<string> Outputs(Build build) => [];

    void Run(Build build);
}
