using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Shows a text once: when the player comes by, or when the level begins.</summary>
public sealed class DialoguePopup : Component
{
    /// <summary>The key of the text, in place of written-out pages.</summary>
    public string text = "";
    public List<DialogueManager.Page> pages = [];
    public bool willAutoShow;

    protected override void Start()
    {
        if (text.Length > 0)
            pages = DialogueManager.Pages(text);
        if (willAutoShow)
            KorruSceneManager.Instance.OnPlayerPositioned += ShowDialogue;
    }

    protected override void OnDestroy()
    {
        if (KorruSceneManager.IfThere is { } scenes)
            scenes.OnPlayerPositioned -= ShowDialogue;
    }

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (
            other.Object.Tag == Tag_Name.Player
            && other.Object.Find<KorruActor>() == GameManager.Instance.players[0]
        )
            ShowDialogue();
    }

    public void ShowDialogue()
    {
        if (Object.Find<Collider>() is { } area)
            area.Enabled = false;
        DialogueManager.Instance.Show(pages);
    }
}
