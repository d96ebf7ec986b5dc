namespace EmberWilds;

// Plain names for how often a beginner is still told how something is done
public static partial class MyGameGolbal
{
    /// <summary>How often a beginner is still told how to drive.</summary>
    public static ref int DrivingHintsLeft => ref gb_driveCarTipShowTimes;

    /// <summary>How often a beginner is still told how to read a note.</summary>
    public static ref int NoteHintsLeft => ref gb_talkTipShowTimes;

    /// <summary>How often a beginner is still told how to talk to those who have a story.</summary>
    public static ref int StoryTalkHintsLeft => ref gb_storyTalkTipShowTimes;

    /// <summary>How often a beginner is still told how to search.</summary>
    public static ref int SearchHintsLeft => ref gb_searchTipShowTimes;

    /// <summary>How often a beginner is still told how to dig ore.</summary>
    public static ref int MiningHintsLeft => ref gb_waKuangTipShowTimes;
}
