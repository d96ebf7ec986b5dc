/*
 * Looks up the lines of each story by keys built from the story's key and a number, and counts the
 * errands that have a weight. Both checks report faults and go on, and both do nothing where their
 * records are missing.
 */
namespace ContentBuild.Data.Checks;

/// <summary>Checks that stories have as many lines as they promise, and that there are enough errands to draw from.</summary>
public static class EventRules
{
    private const int ErrandsDrawn = 5;

    public static void Check(DataSet data)
    {
        // Family allows for a missing Story table, but CheckLines takes StoryMsg by the indexer,
        // which would throw.
        if (data.Has("StoryMsg"))
            foreach (var story in data.Family("Story", "story"))
                CheckLines(data, story);
        var errands = data.Family("Quest", "survior_quest_").ToList();
        if (errands.Count > 0 && errands.Count(q => q.Number("type") > 0) < ErrandsDrawn)
            data.Fault(
                errands[0],
                $"{ErrandsDrawn} errands are drawn at a time, so at least as many need a weight above 0 in the column type"
            );
    }

    /// <summary>
    /// With a msg_count of 3, story1 needs story1_1 to story1_3, and story1_4 must not exist.
    /// </summary>
    private static void CheckLines(DataSet data, Record story)
    {
        for (int line = 1; line <= story.Number("msg_count"); line++)
            if (data["StoryMsg"].Find($"{story.Key}_{line}") == null)
                data.Fault(story, $"msg_count promises line {line}, which StoryMsg lacks");
        if (data["StoryMsg"].Find($"{story.Key}_{story.Number("msg_count") + 1}") is { } more)
            data.Fault(more, "its story ends before this line; raise msg_count");
    }
}
