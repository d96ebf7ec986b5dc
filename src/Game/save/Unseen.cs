namespace EmberWilds;

/// <summary>What has come since he last looked there. Its mark outlasts a restart.</summary>
public static class Unseen
{
    public const string Diary = "unread_diary",
        Pet = "new_pet",
        Recipe = "new_recipe",
        Box = "new_box";

    /// <summary>Boxes of this kind, until he looks at one; <see cref="Box"/> calls him into the bag.</summary>
    public static string BoxOf(string item) => $"{Box}_{item}";
}
