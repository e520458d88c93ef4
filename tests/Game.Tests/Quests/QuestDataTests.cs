namespace Duskfable.Game.Tests.Quests;

/// <summary>What the writers write.</summary>
public sealed class QuestDataTests : ContentTests
{
    [Fact]
    public void Every_quest_can_be_played_as_it_is_written()
    {
        var check = new QuestCheck();
        foreach (var name in QuestFiles.Names)
        {
            var file = QuestFiles.Read(name);
            check.Add($"data/{name}.json", file);
            Assert.DoesNotContain(file.sequences, talk => talk.namePlayer == "Player");
        }
        Assert.True(check.Faults.Count == 0, string.Join('\n', check.Faults));
    }

    /// <summary>A sound quest, one change to it, and the word that its writer must find in the answer.</summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("\"nextStageId\": \"Home\"|\"nextStageId\": \"home\"", "no stage")]
    [InlineData("\"actorId\": \"Suzu\"|\"actorId\": \"Susu\"", "no actor")]
    [InlineData("\"itemId\": \"GOLD\"|\"itemId\": \"EXP\"", "can't be given away")]
    [InlineData("\"branchTag\": \"ring\", \"completeQuest\": true|\"branchTag\": \"sing\", \"completeQuest\": true", "nobody can answer")]
    [InlineData("\"outcomeId\": \"rang\", \"title\"|\"outcomeId\": \"quiet\", \"title\"", "how it ended with rang")]
    [InlineData("\"startsQuest\": true|\"startsQuest\": false", "nothing starts it")]
    public void A_fault_is_named_with_file_quest_and_mend(string change, string expected)
    {
        var text = Sound;
        if (change.Split('|') is [var from, var to])
        {
            Assert.Contains(from, text);
            text = text.Replace(from, to);
        }
        var file = Json.Read<QuestFile>(text)!;
        file.Link("bell.json");
        var check = new QuestCheck();
        check.Add("bell.json", file);
        if (expected.Length == 0)
            Assert.Empty(check.Faults);
        else
            Assert.Contains(check.Faults, fault => fault.StartsWith("bell.json, quest 7: ", StringComparison.Ordinal) && fault.Contains(expected));
    }

    private const string Sound = """
        {
          "definition": {
            "questId": 7, "questTitle": "Bell", "description": "It is quiet.", "profile": "suzu",
            "actors": [{ "id": "Suzu" }],
            "stages": [
              {
                "id": "Ask", "startsQuest": true, "nextStageId": "Home",
                "dialogues": [{ "actorId": "Suzu", "sequence": "asks" }],
                "objectives": [{ "id": "Hear", "targetId": "Suzu", "displayText": "Talk to Suzu" }]
              },
              {
                "id": "Home", "completeQuestWhenFinished": true,
                "dialogues": [{ "actorId": "Suzu", "sequence": "decides" }],
                "objectives": [{ "id": "Decide", "targetId": "Suzu", "displayText": "Decide" }],
                "branchRoutes": [{ "branchTag": "ring", "completeQuest": true, "outcomeId": "rang" }]
              }
            ],
            "defaultCompletedDialogues": [{ "actorId": "Suzu", "sequence": "asks" }],
            "outcomes": [{ "id": "rang", "rewards": [{ "itemId": "GOLD", "amount": 5 }] }]
          },
          "sequences": [
            { "name": "asks", "lines": [{ "text": "Where is it?" }] },
            { "name": "decides", "lines": [{ "text": "Well?" }], "choiceQuestion": "And now?", "choices": [{ "text": "Ring it.", "branchTag": "ring" }] }
          ],
          "profile": {
            "profileId": "suzu", "portrait": "screens/people/suzu", "displayName": "Suzu", "storyTitle": "Bell", "biography": "Deaf.",
            "endings": [{ "outcomeId": "rang", "title": "Loud", "text": "It rang." }]
          }
        }
        """;
}
