using ContentBuild;
using ContentBuild.Data;

namespace Balance;

/// <summary>The designer's curves: what a usual player owns, how long a usual player plays, and which level belongs to which map.</summary>
public sealed class Plan
{
    private readonly Curves _curves;

    public Plan()
    {
        string root = Build.FindRoot();
        Content = Path.Combine(root, "artifacts", "content");
        var build = new Build(Path.Combine(root, "content"), Content, gameAssembly: null);
        _curves = Curves.Read(build);
        if (build.Faults.Any)
            throw new InvalidDataException(string.Join("\n", build.Faults.Lines));
    }

    /// <summary>The folder of the built tables.</summary>
    public string Content { get; }

    /// <summary>Returns the value of a named curve at x, such as a level.</summary>
    public double At(string curve, double x) => _curves.At(curve, [x]).AsNumber;

    /// <summary>Returns the value of a named function of two numbers, such as a difficulty and a chapter.</summary>
    public double At(string curve, double x, double y) => _curves.At(curve, [x, y]).AsNumber;
}
