/*
 * Declares as data what may stand in the effect files. The Grammar constructor splits each tag's
 * string at spaces, reads "word:form" as an attribute with a named form, and compiles the patterns
 * with N replaced by a number. EffectStep reads its files through this one static instance, so the
 * nodes it gets hold only attributes listed here, with values that matched. Which tag may stand
 * inside which isn't written here, and the grammar doesn't check it.
 */
namespace ContentBuild.Effects;

/// <summary>
/// The format of the files in art/effects: the attributes of each tag, with the form of their values. An attribute with a
/// ! is required.
/// </summary>
internal static class EffectFile
{
    /// <summary>
    /// The space at the end is needed because further attributes are joined on directly: without
    /// it, "note" and "at:two" would merge into one attribute "noteat".
    /// </summary>
    private const string Layer = "id off:yes start:number life:number note ";
    /// <summary>
    /// Ends with a space too, so that "ramp" and the "art" that follows stay two attributes.
    /// </summary>
    private const string Picture =
        Layer
        + "at:two up:value on:place flat:flat scale:curve fade:curve colour:tones add:yes steer:yes ramp ";

    /// <summary>
    /// A form named after a colon must be among the forms below or the common ones of Grammar,
    /// because its pattern is looked up without a fallback when the attribute is met. For example,
    /// sx="0:1 40:2o" fits curve: number, colon, number, then the same again with one of the
    /// letters l, i, o, b or j at the end.
    /// </summary>
    public static readonly Grammar Grammar = new(
        tags: new()
        {
            ["effects"] = "",
            ["ramp"] = "name! a:colour! b:colour! c:colour! d:colour!",
            ["calls"] = "end! open! close!",
            ["template"] = "names! effect ramp scale:number clip figure art collider:shape hurts",
            ["effect"] =
                "name! title like clip time:number ramp ramps over:yes warns:yes loop:yes follow:yes faces:up scale:number shake:number stop:number flash:flash note",
            ["pic"] =
                Picture
                + "art sx:curve sy:curve turn:curve x:curve y:curve h:curve frames:number mirror:random where:target",
            ["bits"] =
                Picture
                + "art n:number over:number rate:number from:source dir:way speed:value drag:number swirl:number rise:value fall:number bounce:number "
                + "live:value vary:value spin:value turn:value frames:number along:yes stretch:number leave:yes shade:yes lie:yes",
            ["ring"] = Picture + "art r:curve width:curve arc:two turn:curve tips:yes",
            ["beam"] =
                Picture + "art to:end up2:number width:curve grow:curve jag:number forks:number tips:yes",
            ["trail"] = Picture + "art width:curve live:number",
            ["area"] = Layer + "at:two flat:flat circle:number line:two fan:two",
            ["light"] = Layer + "at:two r:number power:number scale:curve fade:curve colour:tones ramp",
            ["play"] = Layer + "effect! at:two up:number scale:number ramp",
            ["hurt"] =
                Layer
                + "name at:two circle:number box:two fan:two line:two from:number to:number again:number",
        },
        forms: new()
        {
            ["colour"] = ("[0-9a-fA-F]{6}", "a colour like ff7a1f"),
            ["value"] = ("N|(?:N)?~N", "a number like 5 or 5~2"),
            ["curve"] = (
                @"N|(?:N)?~N|N:(?:N)?(?:~N)?[liobj]?(?:\s+N:(?:N)?(?:~N)?[liobj]?)*",
                "a number or percent and value like 0:1 40:2o"
            ),
            ["tones"] = (
                @"[a-d]|[0-9a-fA-F]{6}|N:(?:[a-d]|[0-9a-fA-F]{6})(?:\s+N:(?:[a-d]|[0-9a-fA-F]{6}))*",
                "a tone (a to d), a colour, or several like 0:a 100:c"
            ),
            ["flash"] = ("[0-9a-fA-F]{6} N", "colour and strength like fff3b8 .2"),
            ["place"] = ("floor|back|front|top|around", "floor, back, front, top or around"),
            ["flat"] = ("yes|N", "yes or a number"),
            ["source"] = (
                "point|(?:disc|ring) N|(?:line|box) N N",
                "point, disc 9, ring 9, line 9 9 or box 9 9"
            ),
            ["way"] = ("out|in|N|(?:N)?~N", "out, in or degrees like 180~30"),
            ["end"] = ("target|N N", "target or two numbers"),
            ["random"] = ("random", "random"),
            ["target"] = ("target", "target"),
            ["up"] = ("up", "up"),
            ["shape"] = ("circle", "circle"),
        }
    );
}
