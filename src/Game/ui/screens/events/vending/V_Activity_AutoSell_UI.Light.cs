/*
 * Runs the light round the slots and marks the prizes won. For a single draw, MoveToTarget queues
 * the rests from LightRun, RunLight moves one slot per rest, and the last step calls
 * endOneDrawMachine. Five draws light their slots at once and skip the run. newBieRewardSelectIdx
 * is kept between runs, so each run starts where the light last stopped.
 */
namespace EmberWilds;

public partial class V_Activity_AutoSell_UI
{
    /// <summary>Lit one after the other, as if one light ran round.</summary>
    [Count(LightRun.Slots)]
    public SceneObject[] draw_selects;

    /// <summary>Marks the slots whose prizes the player has won.</summary>
    [Count(LightRun.Slots)]
    public SceneObject[] draw_select_alphas;

    public void resetSelectStatus()
    {
        for (int slot = 0; slot < LightRun.Slots; slot++)
            draw_selects[slot].Active = draw_select_alphas[slot].Active = false;
        prizeTray.Clear();
    }

    public void MoveToTarget(int targetIndex)
    {
        machineBody.Hum(isRunning: true);
        // The number of rests decides where the light stops. From slot 10 to slot 2 there are 4
        // slots ahead plus two rounds, so 28 rests: (10 + 28) % 12 = 2.
        RunLight(new(LightRun.Rests(newBieRewardSelectIdx, targetIndex)), targetIndex);
    }

    public void MoveToFiveTarget2(List<int> slots)
    {
        foreach (int slot in slots)
            draw_selects[slot].Active = draw_select_alphas[slot].Active = true;
        Audio_Util.Play("ui_click");
        After(seconds: 0, () => endFiveDrawMachine(slots));
    }

    /// <summary>Moves the light over these slots without giving a prize.</summary>
    public void MoveToFiveTarget(int[] slots) => Parade(slots, step: 0);

    private void Parade(int[] slots, int step)
    {
        const float StepSeconds = 0.1f,
            SecondsAtSlot = 0.3f;
        // Each target gets a full round of 12 steps, in which the light passes it once; three
        // slots take 36 steps. An empty array ends at once.
        if (step == LightRun.Slots * slots.Length)
        {
            SetTicketButtonState(areUsable: true);
            return;
        }
        selectNext();
        bool isThere = newBieRewardSelectIdx == slots[step / LightRun.Slots];
        if (isThere)
        {
            Audio_Util.Play("ui_click");
            draw_select_alphas[newBieRewardSelectIdx].Active = true;
        }
        After(isThere ? StepSeconds + SecondsAtSlot : StepSeconds, () => Parade(slots, step + 1));
    }

    public void selectNext()
    {
        // The remainder leads from 11 back to 0, and the starting value -1 also moves to 0.
        newBieRewardSelectIdx = (newBieRewardSelectIdx + 1) % LightRun.Slots;
        for (int slot = 0; slot < LightRun.Slots; slot++)
            draw_selects[slot].Active = slot == newBieRewardSelectIdx;
        Audio_Util.Play("ui_pao_ma_deng");
    }

    private void RunLight(Queue<float> rests, int target)
    {
        // An empty queue means that the last rest is over and the light stands on the target.
        if (rests.TryDequeue(out float rest))
        {
            selectNext();
            After(rest, () => RunLight(rests, target));
            return;
        }
        After(
            RestBeforeDrop,
            () =>
            {
                Audio_Util.Play("ui_click");
                draw_select_alphas[newBieRewardSelectIdx].Active = true;
                endOneDrawMachine(target);
            }
        );
    }
}
