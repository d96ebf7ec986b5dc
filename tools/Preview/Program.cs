/*
 * Draws named figures or effects into one picture file. The options are taken out of the words
 * first, so that only the command and its names remain. Then a world with neutral light is made, a
 * Sheet places the drawings in it, and Save renders them. Wrong usage prints the help and returns
 * 2.
 */
using Engine;
using Preview;

const string Help = """
    Shows moving art as still moments, drawn as the game draws it.
      preview figure KIND [STATE …]     ten moments of each state, all states when none is named
      preview figure A+B+C              several figures that share one body, the body's state first
      preview cast KIND …               kinds side by side
      preview effect NAME[:RAMP] …      eight moments of each effect, in a row of content's colours.xml if one is named
    Options: -o FILE (artifacts/preview.png), --content FOLDER (artifacts/content)
    """;

var words = new List<string>(args);
// Removes the option together with its value, so it may stand between the other words: "cast -o
// a.png wolf" leaves "cast wolf". The positions of the command and its names depend on this.
string Option(string name, string other)
{
    int at = words.IndexOf(name);
    if (at < 0 || at + 1 >= words.Count)
        return other;
    string value = words[at + 1];
    words.RemoveRange(at, 2);
    return value;
}
string file = Option("-o", Path.Combine("artifacts", "preview.png")),
    content = Option("--content", Path.Combine("artifacts", "content"));
if (words.Count < 2)
{
    Console.WriteLine(Help);
    return 2;
}

var world = new World(new WorldSetup(content));

// A neutral light, which doesn't change the colours of the drawings
world.Lights.AmbientLight = new AmbientLight(
    Ground: Colour.White,
    Actors: Colour.White * (1 / Lights.ActorsBrightened),
    Sun: Colour.Black,
    SunStrength: 0
);
(world.Atmosphere.SparkCount, world.Atmosphere.Mist, world.Atmosphere.CornerShade) = (
    0,
    Colour.Clear,
    Colour.Clear
);
var sheet = new Sheet(world);
switch (words[0])
{
    case "figure":
        sheet.AddFigure(words[1], words[2..]);
        break;
    case "cast":
        sheet.AddCast(words[1..]);
        break;
    case "effect":
        sheet.AddEffects(words[1..]);
        break;
    default:
        Console.WriteLine(Help);
        return 2;
}
sheet.Save(file);
return 0;
