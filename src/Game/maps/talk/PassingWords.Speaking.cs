namespace EmberWilds;

// Which of the waiting talks comes next, and how long a line is shown
public sealed partial class PassingWords
{
    /// <summary>A line counts as read after this share of its time at the latest.</summary>
    private const float ReadShare = 0.5f;

    private void SayNext(V_Gameing_UI_Root hud)
    {
        for (int i = 0; i < _talks.Count; i++)
        {
            var talk = _talks[i];
            if (talk.IsElsewhere || (talk.NeedsQuiet && !talk.IsLate && !IsQuietFor(talk)))
                continue; // others needn't wait for this person
            bool isPolite = HaveStage || talk.HasBegun || Registry.TalkInReach is not { IsAboutToSpeak: true };
            if (!isPolite || _now < talk.BeginsAt)
                return;
            _talks.RemoveAt(i);
            _talks.Insert(0, talk);
            if (!talk.HasBegun)
                talk.WhenBegun?.Invoke();
            Say(hud, talk.Next(_now));
            return;
        }
        bool isBusy = !IsIdle || HaveStage || Registry.CurrentMap is { Fight.IsOn: true };
        if (isBusy || _hint is not { } hint)
            return;
        hud.ShowSpeech(hint.Text, hint.Seconds);
        (_hint, _hintReadAt) = (null, _now + Math.Min(hint.Seconds, HintSeconds));
        (_shownHint, _heardHintAt) = (hud.SpeechText.Text, Registry.Hero.Position);
    }

    /// <summary>Whether it is quiet enough for a talk.</summary>
    private bool IsQuietFor(Talk talk)
    {
        if (HaveStage || Registry.CurrentMap is not { } map)
            return true;
        if (talk.HasBegun)
            return !map.Fight.IsOn || map.Fight.HasJustBegun;
        if (map.Fight.IsOn)
            return false;
        if (!Registry.IsInChapter)
            return true;
        return !(talk.MayGoUnsaid && map.Fight.IsHunted) && !map.Interruptions.Foresee(talk.SecondsOfQuiet);
    }

    private void Say(V_Gameing_UI_Root hud, Line line)
    {
        float seconds = Math.Max(line.Seconds, ReadingTime.Of(line.Text)),
            toRead = Math.Min(seconds * ReadShare, ReadingTime.AtLeast(line.Text));
        hud.ShowSpeech(line.Text, seconds);
        (_speaks, _readAt, _endsAt) = (true, _now + toRead, _now + seconds - FrameSeconds);
        _shown = _said = hud.SpeechText.Text;
        _shownSince = _now;
    }
}
