namespace Engine.Tests;

public class KeyNameTests
{
    // letters: what this keyboard writes with the keys that are A to Z on an American one
    [Theory]
    [InlineData("qbcdefghijkl,noparstuvzxyw", "Z Q , Space")] // French
    [InlineData("abcdefghijklmnopqrstuvwxzy", "W A M Space")] // German
    [InlineData("фисвуапршолдьтщзйкыегмцчня", "W A M Space")] // Russian: such keyboards have the Latin letters printed on them, too
    public void A_text_names_keys_as_they_are_labelled_on_the_players_keyboard(string letters, string read)
    {
        try
        {
            KeyNames.LearnFromKeyboard(key => letters[key - Key.A]);
            Assert.Equal(read, Markup.Plain("[key=w] [key=a] [key=m] [key=space]"));
        }
        finally
        {
            const int writesNothing = 0;
            KeyNames.LearnFromKeyboard(_ => writesNothing);
        }
    }
}
