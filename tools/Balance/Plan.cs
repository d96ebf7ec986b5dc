/*
 * Reads the balance curves from the content folder and answers queries for them by name, with one
 * or two coordinates.
 */
using ContentBuild;
using ContentBuild.Data;

namespace Balance;

public sealed class Plan
{
    private readonly Curves _curves;

    public Plan()
    {
        string root = Build.FindRoot();
        Content = Path.Combine(root, "artifacts", "content");
        var build = new Build(Path.Combine(root, "content"), Content, gameAssembly: null);
        _curves = Curves.Read(build);
        // Reading collects its faults in the build, so they can be checked only after Curves.Read.
        if (build.Faults.Any)
            throw new InvalidDataException(string.Join("\n", build.Faults.Lines));
    }

    public string Content { get; }

    public double At(string curve, double x) => _curves.At(curve, [x]).AsNumber;

    public double At(string curve, double x, double y) => _curves.At(curve, [x, y]).AsNumber;
}
