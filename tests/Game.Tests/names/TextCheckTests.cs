using NameCheck;
using NameCheck.Code;
using NameCheck.Texts;

namespace EmberWilds.Tests;

/// <summary>
/// Checks the texts of a small game. In its camp the player gets salt from a mine (盐矿), and fish from a pond (鱼塘).
/// </summary>
public sealed class TextCheckTests : IDisposable
{
    private readonly string _places = Path.GetTempFileName();

    public TextCheckTests() =>
        File.WriteAllText(
            _places,
            "name,features,stands,boxes,gives,pays\n盐矿,7,营地,,盐,\n鱼塘,8,营地,,鱼 鱼干,\n"
        );

    public void Dispose() => File.Delete(_places);

    // csharpier-ignore
    [Theory]
    [InlineData("盐不够，快去盐矿！（每天3次）", "")]
    [InlineData("[FF0000]剩余:[-] 1,200", "")] // a narrow colon may follow a label, and a narrow comma may stand in a number
    [InlineData("快去盐矿[-]!", "narrow \"!\"")]
    [InlineData("盐不够,快去", "narrow \",\"")]
    [InlineData("盐矿(每天3次）", "narrow \"(\"")]
    [InlineData("去老盐场看看", "called \"盐矿\" now")]
    [InlineData("鱼干可以在[鱼塘]中获得", "")]
    [InlineData("鱼干可以在[盐矿]中获得", "盐矿 gives no 鱼干")]
    [InlineData("盐矿开放了，请前往避难所参与", "reached from 营地, not from 避难所")]
    public void Each_mistake_in_a_text_is_reported(string text, string fault)
    {
        var code = SourceFiles.Parse("Game.cs", $$"""class Game { void A() => Say("{{text}}"); }""");
        var wording = new Wording(new Dictionary<string, string> { ["盐场"] = "盐矿" });
        var promises = new Promises(_places);
        var faults = ShownTexts
            .InCode([code])
            .SelectMany(shown => wording.Check(shown).Concat(promises.Check(shown)));
        if (fault == "")
            Assert.Empty(faults);
        else
            Assert.Contains(fault, Assert.Single(faults).Message());
    }

    [Theory]
    [InlineData("7", 0)]
    [InlineData("8", 1)]
    public void A_quest_leads_to_the_place_that_it_names(string jump, int faults)
    {
        var quest = new ShownText("去盐矿走一趟", new Place("Quest.csv", Line: 2)) { LeadsTo = [jump] };
        Assert.Equal(faults, new Promises(_places).Check(quest).Count());
    }
}
