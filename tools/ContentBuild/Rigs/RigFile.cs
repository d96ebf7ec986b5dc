/*
 * Declares which elements and attributes a rig file may have and which form each value takes.
 * RigStep reads the files with it, and Rig and RigCompiler then parse the values without further
 * checks. A new attribute therefore needs an entry here and code that reads it.
 */
namespace ContentBuild.Rigs;

/// <summary>The format of the files in art/rigs. docs/figures.md explains the attributes.</summary>
internal static class RigFile
{
    /// <summary>
    /// Shared by "part" and "set", so an attribute added here is accepted in both.
    /// </summary>
    private const string Part =
        "at:two tip:two z:number turn:number gain:number len:number loose:number scale:scale show:flag art reach on parent";

    /// <summary>
    /// RigCompiler.Event relies on the form "call" when it splits at the bracket: "hit" and
    /// "hit(3)" pass, "hit()" doesn't.
    /// </summary>
    public static readonly Grammar Grammar = new(
        tags: new()
        {
            ["rig"] = "name! like file colours:colours shadow:number span:number ahead:two without:states",
            ["kind"] = "name! title like colours:colours scale:number shadow:number without:states",
            ["part"] = "name! " + Part,
            ["set"] = "part! with " + Part,
            ["pose"] = "name! like ahead:two",
            ["clip"] = "name! like also time:number loop:yes whole:yes",
            ["key"] =
                "part! as after:number art turn:keys x:keys y:keys step:keys scale:keys sx:keys sy:keys fade:keys show:keys",
            ["event"] = "call:call! at:number on",
        },
        forms: new()
        {
            ["keys"] = (
                @"N|(?:N)?~N(?:\*\d+)?(?:@N)?|N:N[liobj]?(?:\s+N:N[liobj]?)*",
                "like 5, 2~3*2@30 or 0:0 50:-20i"
            ),
            ["call"] = (@"\w+(?:\(-?\d+\))?", "a method's name, with a number in brackets if it takes one"),
            ["states"] = (@"(?:(?:idle|move|attack|hurt|dead) ?)+", "some of idle, move, attack, hurt, dead"),
        }
    );
}
