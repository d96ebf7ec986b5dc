namespace EmberWilds;

/// <summary>Somebody at home who tells his story once, and from then on has a new word for whoever talks to him.</summary>
public sealed class SmallTalk : Component
{
    /// <summary>His rows of barks.csv begin with it.</summary>
    public string who = "";

    /// <summary>What he has to say is for his own people; a guest only hears him chat.</summary>
    public bool hasSecret;

    private int _said;

    /// <summary>Null while his story is still to be told.</summary>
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
