namespace EmberWilds;

/// <summary>The key that fills the slots of a level-up or merge with one tap.</summary>
public static class FillKey
{
    private const string Fills = "一键放入";

    /// <summary>While there is a reason why it can't put anything in, the key is off and says that instead.</summary>
    public static void FillsUnless(this SceneObject key, Func<string?> reason) =>
        key.RefusesWhile(() =>
        {
            string? refusal = reason();
            key.Get<Button>().Text = LangUtil.getStr(refusal ?? Fills);
            return refusal != null;
        });
}
