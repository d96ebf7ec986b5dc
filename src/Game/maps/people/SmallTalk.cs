namespace EmberWilds;

/// <summary>A person at home who tells his story once.</summary>
public sealed class SmallTalk : Component
{
    /// <summary>The keys of this person's lines in barks.csv begin with this.</summary>
    public string who = "";

    /// <summary>Whether visitors never hear the story, but only the everyday lines.</summary>
    public bool hasSecret;

    private int _said;

    /// <summary>What the person says now; null when his story comes first.</summary>
    public GDEStoryMsgRootData? Next()
    {
        int story = Object.Get<M_Can_Talk>().story_id;
        bool tells = story > 0 && !(hasSecret && Registry.IsVisiting);
        if (tells && Util.MarkFirstTime($"told_story{story}"))
            return null;
        var row = HomeWords.Next(who, _said++);
        return StoryLines.Said(row["speaker"], row["text"]);
    }
}
