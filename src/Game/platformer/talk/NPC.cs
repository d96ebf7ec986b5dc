/*
 * Starts a talk when the player asks for one, and keeps count of which talk comes next. The
 * triggers note who stands in front as _visitor, and Decide looks at that visitor in each time
 * step and calls ShowDialogue on a fresh press of up. ShowDialogue hands the pages to the shared
 * DialogueManager and adds OnDialogueComplete to its callback, which undoes the changes made for
 * the talk and chooses the next one.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Somebody or something, such as a sign, that speaks when the player stands in front of it and presses up.</summary>
public sealed class NPC : Stepped
{
    public enum DialogueLoopType
    {
        Looping,
        RepeatFinal,
        Disable,
    }

    public sealed class Dialogues
    {
        public List<DialogueManager.Page> pages = [];
    }

    /// <summary>
    /// The key of the text of a speaker who always says the same; empty = <see cref="dialogues"/> holds the talks.
    /// </summary>
    public string text = "";
    public bool isDialogueEnabled = true;
    public KorruActor? actor;
    public DialogueLoopType loopType;

    public string talkAnimation = "";
    public int startingDialogue;
    public List<Dialogues> dialogues = [];
    public bool facePlayerOnTalk = true;
    public List<string> dialoguePortraits = [];
    public int currentDialogue;

    public SceneObject? hint;

    private KorruActor? _visitor;

    protected override void Start()
    {
        actor ??= Object.Find<KorruActor>();
        if (text.Length > 0)
            dialogues = [new() { pages = DialogueManager.Pages(text) }];
        // A start past the end becomes the last talk: 5 with three talks gives 2. Without talks
        // the result is -1, which Decide does not use because it returns on an empty list.
        currentDialogue = Math.Min(Math.Max(startingDialogue, 0), dialogues.Count - 1);
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Tag == Tag_Name.Player && other.Object.Find<KorruActor>() is { } visitor)
            SetVisitor(visitor);
    }

    protected override void OnTriggerExit(Collider mine, Collider other)
    {
        // Somebody else who leaves the area does not end the visit.
        if (other.Object.Find<KorruActor>() == _visitor)
            SetVisitor(visitor: null);
    }

    private void SetVisitor(KorruActor? visitor)
    {
        _visitor = visitor;
        ShowHint(visitor != null && isDialogueEnabled && dialogues.Count > 0);
    }

    private void ShowHint(bool on)
    {
        if (hint != null)
            hint.Active = on;
    }

    protected internal override void Decide()
    {
        if (
            !isDialogueEnabled
            || dialogues.Count == 0
            || _visitor is not { Exists: true, slots.input.verticalAxis: > 0 }
            || GameManager.Instance.input is { previousVerticalAxis: > 0 } // the up button is still held since the last page
            || DialogueManager.Instance.IsDialogueActive()
        )
            return;
        if (facePlayerOnTalk)
            actor?.slots.controller?.SetDirection(
                _visitor.Position.X < Position.X ? Direction.Horizontal.Left : Direction.Horizontal.Right
            );
        ShowDialogue();
    }

    public void ShowDialogue()
    {
        if (talkAnimation.Length > 0)
            actor?.slots.controller?.PlayLoopingAnimation(talkAnimation);
        // The body stays off for the whole talk; OnDialogueComplete switches it on again.
        SwitchBody(on: false);
        ShowHint(on: false);
        var manager = DialogueManager.Instance;
        manager.Show(dialogues[currentDialogue].pages, dialoguePortraits);
        manager.onDialogueComplete += OnDialogueComplete;
    }

    private void SwitchBody(bool on)
    {
        if (actor?.slots.physicsObject is { } body)
            body.isEnabled = on;
    }

    public void OnDialogueComplete()
    {
        // DialogueManager serves every speaker, so a callback left here would also run after
        // somebody else's talk and move this speaker's count.
        DialogueManager.Instance.onDialogueComplete -= OnDialogueComplete;
        actor?.slots.controller?.StopLoopingAnimation();
        SwitchBody(on: true);
        // With three talks, the end of the last one raises the index from 2 to 3. Looping then
        // goes to 0, RepeatFinal back to 2, and Disable also to 2 but with talking switched off,
        // so the hint stays hidden.
        if (++currentDialogue >= dialogues.Count)
        {
            isDialogueEnabled = loopType != DialogueLoopType.Disable;
            currentDialogue = loopType == DialogueLoopType.Looping ? 0 : dialogues.Count - 1;
        }
        SetVisitor(_visitor); // the player still stands there, and may ask again
    }
}
