namespace EmberWilds;

/// <summary>The keys of the marks which say that something new has come since the player last looked.</summary>
public static class Unseen
{
    public const string Diary = "unread_diary",
        Pet = "new_pet",
        Recipe = "new_recipe",
        Box = "new_box";

    /// <summary>The key of the mark for new boxes of one kind, which stays until the player looks at one.</summary>
    public static string BoxOf(string item) => $"{Box}_{item}";
}
