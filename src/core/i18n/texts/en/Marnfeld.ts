import { RESULT } from './marnfeld/result';

export const Marnfeld = {
  LIVE_TRACKING: 'Live tracking',
  VIDEO_UPLOAD: 'Video upload',
  VELOR_TITLE: 'Korvane Analytics',
  MY_ANALYTICS_TITLE: 'My Analytics',
  STUDENT_ANALYTICS: "Student's Analytics",
  LEARN_MORE: 'Learn more',
  BY_TOVANIK_TITLE: 'by Tovanik',
  LIST: {
    TOP_TAB_NAVIGATION: {
      ANALYSES: 'Analyses',
      PROGRESS: 'Progress',
      STUDENTS: 'Students',
      NEW_ANALYSIS_BUTTON_LABEL: 'New Analysis',
    },
    MY_PROGRESS: {
      ME: 'Me',
      MY_HORSE: 'My horse',
      POSSESIVE_HORSE: "%{ownerName}'s horse",
      UNASSIGNED_HORSE: 'Unassigned',
    },
    NO_ANALYSES_MESSAGE: 'Analyses that can be viewed have not been added yet.',
    NO_VIDEO: 'Video not available',
    NO_ANALYSES_TRAINER_MESSAGE: {
      PART_A: 'No new analyses.\nTo see results assigned to your students, go to ',
      PART_B: 'Students',
      PART_C: '. Or create a ',
      PART_D: 'new analysis.',
    },
    COMPLETED_ANALYSES_SECTION: {
      HEADER_TITLE: 'Completed Analyses',
      HEADER_SUMMARY_TEMPLATE:
        'You have analysed <strong>Walk\u00a0(%{walksNumber}), Trot\u00a0(%{trotsNumber}), Canter\u00a0(%{cantersNumber}), Mixed\u00a0(%{mixedNumber})</strong>',
    },
    UPLOAD: {
      TITLE: 'Uploading video, %{progress}',
    },
    NO_CONNECTION: {
      TITLE: 'Uploading is paused',
      MESSAGE:
        "The video can't be uploaded due to network issues. The uploading will be retrying automatically while Tovanik app is opened.",
    },
    UNPAID_ANALYSIS: {
      ANALYSIS_PROCESSING_TITLE_TEXT: 'Analysing video, %{progress}',
      INITIALIZING: 'Initialising AI...',
      ESTIMATING_TIME: 'Estimating time left...',
      TIME_LEFT: 'Time left: %{time}',
      DURATION_TEMPLATE: 'Duration: %{duration}',
    },
    PAID_ANALYSIS: {
      VIEW_DETAILS: 'View details',
    },
  },
  PROGRESS: {
    IMPROVEMENT: {
      TITLE: '%{value}% improvement',
      MESSAGE: 'from first to last session',
    },
    FANCY_PLACEHOLDER: {
      TITLE: 'Not enough analyses in %{pace}',
      MESSAGE:
        'Add two or more analyses to track your progress in different paces, detailed comparison body part by body part.',
    },
    SIMPLE_PLACEHOLDER: {
      TITLE: 'No data to compare yet',
    },
    DEVIATIONS: {
      TITLE: 'What to improve in %{pace}',
      MESSAGE: 'These are areas that can be improved in order to obtain an ideal position.',
    },
    PREVIOUS_ANALYSES: {
      TITLE: 'Previous analyses',
      MESSAGE:
        'Dive into details! Compare your angles to the ideal position & improve your seat with personalized exercises.',
      IMPROVEMENT_AREAS: {
        zero: 'No improvement areas',
        one: 'Improvement area',
        other: 'Improvement areas',
      },
      SHOW_MORE: 'Show more',
    },
    HORSE: {
      SELECT_METRIC: 'Select metric',
      ALL_METRICS: 'All metrics',
      TIME_IN_VERTICAL: 'Time in vertical zone',
      MIN: 'min',
      MAX: 'max',
      AVG_ANGLE: 'Avg: <strong>%{value}</strong>',
      AVG_FLEXION: 'Avg flexion',
      AVG_EXTENSION: 'Avg extension',
    },
  },
  SELECT_VIDEO_SOURCE: {
    TITLE: 'Instant analysis or upload video?',
    MESSAGE: 'You can either analyse a rider instantly with the phone’s camera or upload a video from your library.',
    CAMERA: "Analyse with my phone's camera",
    VIDEO: 'Upload video',
    HORSE_TIP: {
      TITLE: 'Important!',
      MESSAGE: 'To get a correct result, please place the camera in the center of a circle and ride around it.',
    },
  },
  SELECT_PACE: {
    TITLE: 'Which gait do you want to analyse?',
    MESSAGE: {
      RIDER:
        'Analysing each gait separately will give you the most detailed result (recommended). If you want to analyse more than one gait, please choose mixed. The result will show the average body posture.',
      HORSE: 'Analysing each gait separately will give you the most detailed result (recommended).',
    },
  },
  ANALYSIS_RESULTS_SCREEN: {
    SUMMARY: {
      TITLE: 'Summary',
      SUB_TITLE: 'Here’s a summary of the areas of improvement that were found in the analysis.',
      NO_DEVATIONS_SUB_TITLE: 'Congratulations! You do not have any deviations. Good job!',
      EXERCISE: {
        MOUNTED_TITLE: 'Mounted exercises',
        UNMOUNTED_TITLE: 'Unmounted exercises',
        HOW_TITLE: 'How',
        HELPS_WITH_TITLE: 'Why',
        TARGETS_TITLE: 'Targets',
        CAREFUL_TITLE: 'Careful',
      },
    },
    HOW_TO_GUIDLINE: {
      UPPER_TITLE: 'How-to-guide',
      TITLE: 'How to use the Analytics tool!',
      QUESTION_1: 'How does it work?',
      ANSWER_1: {
        RIDER:
          "You can analyse your seat with your phone's camera or with a video that you already have:\n1. Press 'New Analysis'.\n2. Choose if you want to film now or upload a video.\n3. Choose which gait you want to analyse.\n4. Film your ride or pick a video from your library.\n5. Wait until the analysis is ready, then press 'View details' to see your results.",
        TRAINER:
          "You can analyse a rider's seat with your phone's camera or with a video that you already have:\n1. Press 'New Analysis'.\n2. Choose if you want to film now or upload a video.\n3. Choose which gait you want to analyse.\n4. Film the rider or pick a video from your library.\n5. Wait until the analysis is ready, then press 'View details' to see the results.\n6. Press 'Send to student' to share the result with your student.",
      },
      QUESTION_2: 'Do I need any other equipment than my phone?',
      ANSWER_2: 'No, your phone is all you need.',
      QUESTION_3: 'Why should I analyse my seat?',
      ANSWER_3:
        'Your seat affects how well your horse understands your aids and how freely it can move. The analysis shows you which parts of your posture you can improve, gives you exercises that help, and lets you follow your progress over time.',
      QUESTION_4: 'How often should I analyse my seat?',
      ANSWER_4:
        'A new posture takes time to become a habit, so regular analyses tell you more than a single one. We recommend that you analyse your seat once or twice a month.',
    },
    REMINDER: {
      NEAREST_INFO: 'Your next analysis is planned on %{date}',
      NEAREST_PRESS: 'View reminder',
      CREATE_INFO:
        'Get the most out of Korvane Analytics. Do a seat analysis once or twice a months and track your progression.',
      REMIND_ME: 'Remind me',
      SAVE: 'Save',
    },
  },
  PACE: {
    walk: 'Walk',
    trot: 'Trot',
    canter: 'Canter',
    mixed: 'Mixed',
  },
  LIVE_TRACK: {
    PERMISSIONS: {
      TITLE: 'Access to camera',
      MESSAGE: 'Please allow if you want to analyse your riding position and save video recordings',
    },
    ERROR_STARTING: 'Error when starting tracking',
    ERROR_TRACKING: 'Error during tracking',
    ERROR_RECORDING: 'Error during recording',
    START_RECORDING: 'Start',
    STOP_RECORDING: 'Stop Recording',
    TOAST: {
      PROCESSING: 'Processing',
      RIDER_DETECTED: 'Rider Detected!',
      HORSE_DETECTED: 'Horse Detected!',
      RIDER_LOST: 'Direct Camera towards the rider',
      HORSE_LOST: 'Direct Camera towards the horse',
    },
    SAVE: {
      TITLE: 'Happy?',
      MESSAGE: 'Then let’s move on to the results! Or take another shot at it.',
      YES: 'Yes, analyse this',
      NO: 'No, delete this & start over',
      EXIT: 'Exit, Analyse another time',
      CONFIRM_DELETION: 'Do you really want to delete the recording?',
    },
    LOW_FPS: {
      TITLE: 'Enhance tracking quality',
      MESSAGE:
        'Your device does not fully support real-time camera tracking, which affects the accuracy of the results. Would you like to upload a video instead?',
    },
  },
  UPLOAD_VIDEO: {
    TOO_LONG: {
      TITLE: 'Video is too long',
      MESSAGE:
        'The selected video must be less than 2 minutes long. Please choose a shorter video. Would you like to pick a different file?',
    },
    TOO_LARGE: {
      TITLE: 'Video is too large',
      MESSAGE:
        'The selected video file must be less than 1 GB. Please choose a smaller video. Would you like to pick a different file?',
    },
    ACCESS_DENIED: {
      MESSAGE: 'Please allow if you want to upload video',
    },
    INVALID_FILE: {
      MESSAGE: "Unfortunately, this video can't be uploaded. Do you want to choose another one?",
    },
  },
  RESULT,
  STATS_CARD: {
    NEW: 'NEW!',
    START_ANALYSIS: 'Analyse Now!',
    ANALYSES_DONE: {
      one: 'Analysis\ndone',
      other: 'Analyses\ndone',
    },
    THIS_MONTH: 'This\nmonth',
  },
  INTRO: {
    RIDER_FEATURES: {
      TITLE: 'This is what you get',
      TEXT_1:
        'Through the power of machine learning, Tovanik tracks and analyses your riding posture with scientific accuracy.',
      TEXT_2: 'Get instant insights about your position, including your seat, leg, hand, upper body and much more.',
      TEXT_3: 'Get access to exercises that improve your position, your riding & the wellbeing of your horse',
    },
    HORSE_FEATURES: {
      TEXT_1:
        "Gain valuable insights into how the horse's head position varies both in a riding session and over time, highlighting improvements.",
      TEXT_2:
        "Monitor the horse's head carriage to identify potential issues or discomfort, allowing for early intervention and preventive care.",
      TEXT_3:
        'Understand the biomechanics of the horse-rider interaction, enabling riders to refine their technique and communication with their equine partners.',
    },
  },
  ONBOARDING: {
    INITIAL: {
      TITLE: "You haven't missed Korvane Analytics, have you?",
      START: 'Analyse my seat now!',
      SKIP: 'Skip for now, try later',
    },
    FINAL: {
      TITLE: 'Analyse your seat today!',
      START: 'Try now!',
      SKIP: 'Not now, go to app.',
    },
    MESSAGE:
      "Improve your seat, your aids and the communication with your horse with Tovanik's Korvane Analytics directly in your mobile.",
  },
  SHARE_ACCESS: {
    TITLE: 'Send to student',
    SUBTITLE: 'Share the result with your student',
    MY_STUDENTS: 'My students',
    ALL_USERS: 'All riders',
    INPUT_PLACEHOLDER: 'Search rider by name or email',
    NO_USERS: 'No users found',
    NO_STUDENTS: "You don't have any connections yet. Start searching your students by name or email!",
    SENT: 'Sent',
    SEND_RESULT: {
      SUCCESS: {
        TITLE: 'Shared results',
        MESSAGE: 'Now %{userName} has access to the analysis!',
      },
    },
  },
  SET_HORSE: {
    ASSIGN_HORSE: 'Assign horse',
    SELECT_HORSE: 'Select horse',
    RATIONALE: 'Please specify which horse was analysed, so you can track its progress.',
    ASSIGNED: 'Assigned',
    NO_RIDER_HORSES: "The rider hasn't added any horse to their account",
  },
  TIPS: {
    HOW_TO_FILM: 'How to film?',
    GUIDE: 'A guide for accurate results!',
    GOT_IT: 'Got it!',
    MORE_TIPS: 'More detailed tips here',
    ONE_RIDER: {
      TITLE: 'Film ONE rider',
      MESSAGE:
        'Only have 1 horse and rider visible in the video and make sure the horse doesn’t disappear behind obstacles!',
    },
    DURATION: {
      TITLE: 'Film for 10-20s',
    },
    FRAME: {
      TITLE: 'Keep rider & horse in frame',
    },
    ORIENTATION: {
      TITLE: 'Stick to portrait OR landscape...',
      MESSAGE: "Don't swap while filming.",
    },
    POSE: {
      TITLE: 'Record the rider from the side or from the back',
      MESSAGE:
        'Ride a 20m circle around the person with the camera. Or film directly from behind or in front while riding in a straight line.',
    },
    JUMPING: {
      TITLE: 'Not for jumping!',
      MESSAGE: 'This system looks at your flatwork position (jumping is coming soon!)',
    },
  },
  STUDENTS: {
    NOT_FOUND:
      "No student found. Please note, this list only contains students with whom you've already shared at least one analysis.",
    NO_STUDENTS:
      "Share analyses with your students and track their progress. Click 'Send to student' in analysis result view.",
  },
  REMINDER_POPUP: {
    TITLE: 'Time for your next analysis!',
    MESSAGE:
      "It's been a while since you last analysed your seat. Regular analyses let you follow the progress of your posture and performance.",
    START_ANALYSIS: 'Start Analysis',
    SET_REMINDER: 'Set Reminder',
  },
};
