namespace EmberWilds;

/// <summary>What has come since he last looked there. Its mark outlasts a restart.</summary>
public static class Unseen
{
    public const string Diary = "unread_diary",
        Pet = "new_pet",
        Recipe = "new_recipe";
}
